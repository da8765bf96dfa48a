package com.zavito.phone

import android.content.Intent
import android.os.Bundle
import com.facebook.react.ReactActivity

/** Shows the whole app, and stays for as long as the process. */
abstract class AppActivity : ReactActivity() {
  /** Back only hides the activity. The card sheet reports to the first one, and would never answer a second. */
  override fun invokeDefaultOnBackPressed() {
    moveTaskToBack(true)
  }

  /** Forgets the link or notification that once started the app, when the system brings the activity back. */
  override fun onPostCreate(savedInstanceState: Bundle?) {
    super.onPostCreate(savedInstanceState)
    val isFromRecentApps = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) intent = Intent(Intent.ACTION_MAIN)
  }

  /** Keeps what was tapped: after the system had ended the process, JavaScript is only starting. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
}
