package platform.nativecode

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.media.AudioManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val GROWS_LOUD = "growsLoud"

/** Tells when sound is about to come out of the phone itself, such as when its headphones are pulled out. */
class SoundOutput : Module() {
  private var receiver: BroadcastReceiver? = null

  override fun definition() = ModuleDefinition {
    Name("SoundOutput")
    Events(GROWS_LOUD)

    OnStartObserving { listen() }
    OnStopObserving { stop() }
    OnDestroy { stop() }
  }

  private fun listen() {
    val context = appContext.reactContext ?: return
    if (receiver != null) return
    val made = object : BroadcastReceiver() {
      override fun onReceive(context: Context, intent: Intent) = sendEvent(GROWS_LOUD)
    }
    // Only the system sends it.
    context.registerReceiver(made, IntentFilter(AudioManager.ACTION_AUDIO_BECOMING_NOISY))
    receiver = made
  }

  private fun stop() {
    receiver?.let { appContext.reactContext?.unregisterReceiver(it) }
    receiver = null
  }
}
