package velmora.intents

import android.content.Intent
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Opens an "intent:" URL in the app that it names. React Native's Linking treats it as a web page. */
class IntentsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Intents")

    // Rejects when the app is not installed.
    AsyncFunction("open") { address: String ->
      val intent = Intent.parseUri(address, Intent.URI_INTENT_SCHEME)
      // A second tap does not open the app again.
      intent.addFlags(Intent.FLAG_ACTIVITY_SINGLE_TOP)
      appContext.throwingActivity.startActivity(intent)
    }
  }
}
