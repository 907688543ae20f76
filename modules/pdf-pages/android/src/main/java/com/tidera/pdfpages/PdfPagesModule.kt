package com.tidera.pdfpages

import android.graphics.Bitmap
import android.graphics.Color
import android.graphics.pdf.PdfRenderer
import android.net.Uri
import android.os.ParcelFileDescriptor
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

/** Draws the pages of a document, which Android's web view cannot. */
class PdfPagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PdfPages")

    /** The height of each page for a width of 1. */
    AsyncFunction("measure") { document: String ->
      read(document) { pdf ->
        List(pdf.pageCount) { index -> pdf.openPage(index).use { it.height.toDouble() / it.width } }
      }
    }

    /** Writes a picture of one page into the file, that many pixels wide. */
    AsyncFunction("draw") { document: String, index: Int, width: Int, picture: String ->
      read(document) { pdf ->
        pdf.openPage(index).use { page ->
          val bitmap = Bitmap.createBitmap(width, width * page.height / page.width, Bitmap.Config.ARGB_8888)
          // What a page leaves free would be black.
          bitmap.eraseColor(Color.WHITE)
          page.render(bitmap, null, null, PdfRenderer.Page.RENDER_MODE_FOR_DISPLAY)
          fileOf(picture).outputStream().use { bitmap.compress(Bitmap.CompressFormat.PNG, 100, it) }
          bitmap.recycle()
        }
      }
    }
  }

  private fun fileOf(uri: String) = File(requireNotNull(Uri.parse(uri).path))

  private fun <T> read(document: String, use: (PdfRenderer) -> T): T =
    ParcelFileDescriptor.open(fileOf(document), ParcelFileDescriptor.MODE_READ_ONLY).use { file ->
      PdfRenderer(file).use(use)
    }
}
