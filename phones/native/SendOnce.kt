package com.zavito.phone

import java.io.IOException
import java.net.ProtocolException
import java.net.SocketTimeoutException
import okhttp3.Connection
import okhttp3.HttpUrl
import okhttp3.Interceptor
import okhttp3.Protocol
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
    if (request.method == "GET") return chain.proceed(request)
    if (request.url == sentTo) throw ProtocolException("Already sent")
    if (closeIfEnded(chain.connection())) {
      // Nothing gets through a closed connection, and the HTTP client then takes another one. This try leaves out the
      // body, because photos and documents can be read only once.
      return chain.proceed(request.newBuilder().get().build())
    }
    sentTo = request.url
    try {
      return chain.proceed(request)
    } catch (error: IOException) {
      if (wasNeverTaken(error)) sentTo = null
      throw error
    }
  }

  /** Many servers end a connection after five idle seconds, but the HTTP client only looks for that after ten. */
  private fun closeIfEnded(connection: Connection?): Boolean {
    // With HTTP/2 the client notices at once.
    if (connection == null || connection.protocol() == Protocol.HTTP_2) return false
    val socket = connection.socket()
    val timeout = socket.soTimeout
    try {
      socket.soTimeout = 1
      // Before the request, a server only sends the end, or a last word about it.
      socket.getInputStream().read()
    } catch (_: SocketTimeoutException) {
      socket.soTimeout = timeout
      return false
    } catch (_: IOException) {
      // Ended too
    }
    socket.close()
    return true
  }

  private fun wasNeverTaken(error: IOException): Boolean =
    error is ConnectionShutdownException ||
      error is StreamResetException && error.errorCode == ErrorCode.REFUSED_STREAM
}
