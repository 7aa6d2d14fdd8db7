package velmora.intents

import android.content.Intent
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Opens an "intent:" address in the very app that it names. React Native would take it for a web page. */
class IntentsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Intents")

    // Fails when the phone has no such app.
    AsyncFunction("open") { address: String ->
      val intent = Intent.parseUri(address, Intent.URI_INTENT_SCHEME)
      // A second tap finds the app open.
      intent.addFlags(Intent.FLAG_ACTIVITY_SINGLE_TOP)
      appContext.throwingActivity.startActivity(intent)
    }
  }
}
