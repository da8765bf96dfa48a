package com.zavito.phone

import android.app.Activity
import android.content.Intent
import android.os.Bundle

/**
 * Behind the app's icon. The main activity would close whatever lies above it, such as the card sheet of a customer who
 * comes back from their bank's app.
 */
class StartActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    if (isTaskRoot) startActivity(Intent().setClassName(this, "$packageName.MainActivity"))
    finish()
  }
}
