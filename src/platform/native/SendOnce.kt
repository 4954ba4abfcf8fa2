package platform.nativecode

import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import okhttp3.RequestBody
import okio.BufferedSink

/** A question's mark, for this phone alone: it changes nothing at the server, however often it arrives. */
private const val QUESTION = "Is-Question"

/**
 * Android's HTTP client sends a request again when the connection breaks before the answer: a payment
 * would be made twice. With this, what has a body leaves the phone once, unless it only asks.
 */
class SendOnce : Module() {
  init {
    // Before the first request: the client is made when the modules have all been created.
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .addInterceptor { chain ->
          val request = chain.request()
          val sent = request.newBuilder().removeHeader(QUESTION)
          val body = request.body
          if (body != null && request.header(QUESTION) == null) {
            sent.method(request.method, OneShot(body))
          }
          chain.proceed(sent.build())
        }
        .build()
    }
  }

  override fun definition() = ModuleDefinition {
    Name("SendOnce")
  }
}

private class OneShot(private val body: RequestBody) : RequestBody() {
  override fun isOneShot() = true
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}
