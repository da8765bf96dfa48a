package com.zavito.phone

import android.content.Intent
import android.os.Bundle
import android.os.Handler
import android.os.Looper
import android.os.Process
import com.facebook.react.ReactActivity
import com.facebook.react.common.build.ReactBuildConfig

/** After a fault, `expo-updates` may look for a new version for 5 seconds. It only helps at the next start. */
private const val UPDATE_MS = 6000L

/** Shows the whole app, and stays for as long as the process. */
abstract class AppActivity : ReactActivity() {
  /** Ends the process after a fault. `expo-updates` ends React, and can start it again, but not in this activity. */
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    // While developing, React also ends to load the changed code.
    if (ReactBuildConfig.DEBUG) return
    reactHost?.addBeforeDestroyListener {
      Handler(Looper.getMainLooper())
        .postDelayed({ check(isDestroyed) { "React has ended after a fault" } }, UPDATE_MS)
    }
  }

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

  /**
   * Ends the process too when the customer swipes the app out of the recent ones. If they open it again at once, Android
   * could show a second activity in the old process.
   */
  override fun onDestroy() {
    super.onDestroy()
    if (isFinishing) Process.killProcess(Process.myPid())
  }
}
