import { requireNativeModule } from 'expo';
import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

interface PdfPages {
  measure(document: string): Promise<number[]>;
  draw(document: string, index: number, width: number, picture: string): Promise<void>;
}

export interface PdfDocument {
  /** The height of each page for a width of 1. */
  heights: readonly number[];
  /** Gives the address of a picture of the page, that many pixels wide. */
  draw: (index: number, width: number) => Promise<string>;
  /** Deletes the document and its pictures from the phone. */
  close: () => void;
}

async function open(url: string): Promise<PdfDocument> {
  const pages = requireNativeModule<PdfPages>('PdfPages');
  const folder = new Directory(Paths.cache, `pdf-${Date.now()}`);
  const close = () => {
    if (folder.exists) folder.delete(); // the phone may have emptied its cache
  };
  folder.create();
  try {
    const { uri } = await File.downloadFileAsync(url, new File(folder, 'document.pdf'));
    const heights = await pages.measure(uri);
    const draw = async (index: number, width: number) => {
      const picture = new File(folder, `${index}-${width}.png`);
      if (!picture.exists) await pages.draw(uri, index, width, picture.uri);
      return picture.uri;
    };
    return { heights, draw, close };
  } catch (error) {
    close();
    throw error;
  }
}

/** Opens a document where a web view cannot show it. */
export const openPdf = Platform.OS === 'android' ? open : undefined;
