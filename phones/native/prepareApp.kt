package com.zavito.phone

import android.content.Context
import androidx.appcompat.app.AppCompatDelegate
import androidx.core.app.NotificationChannelCompat
import androidx.core.app.NotificationManagerCompat
import com.facebook.react.modules.network.NetworkingModule
import com.facebook.react.modules.network.OkHttpClientProvider
import com.facebook.react.modules.websocket.WebSocketModule
import java.util.concurrent.TimeUnit

/** Runs at the start of each process, also of one that only receives a notification. */
fun prepareApp(context: Context) {
  // Later would be too late for the first screen: a dark strip would stay below it.
  AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)
  addNotificationChannel(context)
  prepareRequests()
}

/** Only notifications of high importance show a banner. `firebase.json` names this channel as theirs. */
private fun addNotificationChannel(context: Context) {
  val channel =
    NotificationChannelCompat.Builder("orders", NotificationManagerCompat.IMPORTANCE_HIGH)
      .setName("Orders and messages")
      .build()
  NotificationManagerCompat.from(context).createNotificationChannel(channel)
}

private fun prepareRequests() {
  // For all that loads: requests, pictures and routes. React Native's own client would store replies on the phone in
  // plain text, even after signing out. One holds the customer's token.
  OkHttpClientProvider.setOkHttpClientFactory {
    OkHttpClientProvider.createClientBuilder()
      // Notices a dead connection, such as that of a Wi-Fi left behind. Shorter times would break slow uploads.
      .pingInterval(30, TimeUnit.SECONDS)
      .build()
  }
  // Called anew for each request.
  NetworkingModule.setCustomClientBuilder { client -> client.addNetworkInterceptor(SendOnce()) }
  // The backend itself asks whether the realtime connection is alive. Asking too would only cost battery.
  WebSocketModule.setCustomClientBuilder { client -> client.pingInterval(0, TimeUnit.SECONDS) }
}
