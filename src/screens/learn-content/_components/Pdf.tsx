/*
 * Chooses between two ways to show a PDF: pages drawn as images where the platform module offers
 * `openPdf`, and a web view where it doesn't. The drawn way opens the document through `usePdf`,
 * then gives the list one row for each entry in `heights`.
 */
import { Image } from 'expo-image';
import { PixelRatio, useWindowDimensions, View } from 'react-native';

import type { LearnFileContent } from '@/data/library/records/LearnContent';
import { Loaded } from '@/design-system/layout/Loaded';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { useAnswer } from '@/lib/hooks/useAnswer';
import { openPdf, type PdfDocument } from '@/platform/pdf';
import { WebPage } from '@/platform/WebPage';

import { usePdf } from '../_data/usePdf';

/** A document. Android's web view cannot show one, so there its pages are drawn as pictures. */
export const Pdf = ({ content: { url } }: { content: Pick<LearnFileContent, 'url'> }) =>
  openPdf ? <DrawnPdf open={openPdf} url={url} /> : <WebPage source={{ uri: url }} />;

function DrawnPdf({ open, url }: { open: NonNullable<typeof openPdf>; url: string }) {
  return (
    <Loaded failure="The document could not be opened" of={usePdf(open, url)}>
      {(document) => (
        <TideraFlatList
          contentContainerStyle={{ gap: 8 }}
          data={document.heights}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ index }) => <Page document={document} index={index} />}
        />
      )}
    </Loaded>
  );
}

/**
 * `heights` holds each page's height relative to its width: 1.4 on a window 400 wide gives a row
 * 560 high. An index without an entry falls back to a square.
 */
function Page({ document: { draw, heights }, index }: { document: PdfDocument; index: number }) {
  const { width } = useWindowDimensions();
  // The drawing width is in physical pixels, so 400 layout units at a pixel ratio of 3 ask for
  // 1200.
  const picture = useAnswer(draw, index, PixelRatio.getPixelSizeForLayoutSize(width));
  return (
    <View style={{ backgroundColor: 'white', height: width * (heights[index] ?? 1) }}>
      <Image
        accessibilityLabel={`Page ${index + 1} of ${heights.length}`}
        accessible
        contentFit="fill"
        source={picture}
        style={{ flex: 1 }}
      />
    </View>
  );
}
