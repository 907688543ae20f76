package com.tidera.webdata

import android.webkit.CookieManager
import android.webkit.WebStorage
import android.webkit.WebView
import expo.modules.kotlin.Promise
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Empties what all web views of the app keep together. They have no setting that does without it. */
class WebDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebData")

    AsyncFunction("clear") { promise: Promise ->
      WebStorage.getInstance().deleteAllData()
      // Every view has the same cache, but only a view can clear it.
      WebView(requireNotNull(appContext.reactContext)).apply {
        clearCache(true)
        destroy()
      }
      CookieManager.getInstance().removeAllCookies {
        CookieManager.getInstance().flush()
        promise.resolve(null)
      }
    }.runOnQueue(Queues.MAIN)
  }
}
