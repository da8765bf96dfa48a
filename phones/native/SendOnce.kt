package com.zavito.phone

import java.io.IOException
import java.net.ProtocolException
import okhttp3.HttpUrl
import okhttp3.Interceptor
import okhttp3.Response
import okhttp3.internal.http2.ConnectionShutdownException
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException

/**
 * When a connection breaks before the reply, the HTTP client sends the request again by itself. But the server may
 * have done the work: an order would be placed and paid twice. This lets only GET go out again, so that the app
 * hears of the lost reply and asks what became of the order. Each request needs an interceptor of its own.
 */
class SendOnce : Interceptor {
  /** A redirect leads to another address, and is followed. */
  private var sentTo: HttpUrl? = null

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    if (request.method != "GET" && request.url == sentTo) throw ProtocolException("Already sent")
    sentTo = request.url
    try {
      return chain.proceed(request)
    } catch (error: IOException) {
      if (wasNeverTaken(error)) sentTo = null
      throw error
    }
  }

  private fun wasNeverTaken(error: IOException): Boolean =
    error is ConnectionShutdownException ||
      error is StreamResetException && error.errorCode == ErrorCode.REFUSED_STREAM
}
