/*
 * Takes a photo of the meal, from the library or the camera, and starts the analysis that turns it
 * into items. A picture picked from the strip goes into the store, and the preview is drawn from
 * there, so whatever sets that field changes the preview too. Unlike the written description, this
 * panel knows only the meal and no recipe.
 */
import { Image } from 'expo-image';
import { View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';

import { CameraRollImageSelector } from '@/components/camera/CameraRollImageSelector';
import { FEEDBACK_EMAIL } from '@/constants/environment';
import { Layout } from '@/constants/Layout';
import { useFoodLoggingAiProvider } from '@/data/ai-meals/useFoodLoggingAiProvider';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { TideraText } from '@/design-system/typography/TideraText';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { openUrl } from '@/platform/openUrl';

import { useLoggingHeaderHeight } from '../_utils/loggingHeights';
import { AiAnalysisOverlay } from './ai/AiAnalysisOverlay';
import { AnalyzeBar } from './ai/AnalyzeBar';
import { ShowOnboardingButton } from './ShowOnboardingButton';

/**
 * Opening the mail app can fail. The error is reported here, because a press handler has nobody
 * waiting for its promise and the rejection would go unhandled.
 */
const writeFeedback = () =>
  openUrl(`mailto:${FEEDBACK_EMAIL}`).catch((error) => sendErrorReport(error, 'AiImageDetect'));

/** The member gives a photo of the meal. AI finds its items. */
export function AiImageDetect() {
  const styles = createStyles(useTheme());
  // Handed to `KeyboardShift` as its top offset, since the panel begins below the header and not
  // at the top of the screen.
  const headerHeight = useLoggingHeaderHeight();
  const provider = useFoodLoggingAiProvider();
  // Photo and actions are picked in one object, which is new on each call; the shallow comparison
  // keeps unrelated changes in the meal from redrawing the panel. `submit` is given only the
  // provider, as the photo is already in the store.
  const state = useLoggingWithMacrosState(
    useShallow((store) => ({
      photo: store.aiImageDetectSelectedImage,
      choosePhoto: store.setAiImageDetectSelectedImage,
      showCamera: store.showCamera,
      showOnboardingVideo: store.showOnboardingVideo,
      submit: store.submitAiImageDetectAnalysis,
    })),
  );
  // Without a photo, the preview gives way to a hint in a box of the same height, so that choosing
  // one does not move what lies below.
  const { photo } = state;

  return (
    <KeyboardShift style={styles.panel} topOffset={headerHeight}>
      <TideraScrollView
        contentContainerStyle={styles.content}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled">
        <CameraRollImageSelector
          onSelectImage={state.choosePhoto}
          onShowCamera={() => state.showCamera('imageDetect')}
          style={styles.strip}
        />
        {photo ? (
          <Image
            accessibilityLabel="Photo of your meal"
            contentFit="contain"
            source={photo.uri}
            style={styles.photo}
          />
        ) : (
          <View style={[styles.photo, styles.noPhoto]}>
            <Body style={styles.centred}>
              {'Take a photo of your meal\nor\nselect an image from your library'}
            </Body>
          </View>
        )}
        <ShowOnboardingButton
          mode="imageDetect"
          onPress={() => state.showOnboardingVideo('imageDetect')}
          style={styles.learn}
          type="textButton"
        />
        <Footnote color="tertiary" style={[styles.centred, styles.help]}>
          {
            "Using AI, items will automatically be added to your meal based on the meal photo provided. You'll be able to review/edit the items before completing your meal.\n\nSend any feedback to "
          }
          <TideraText color="interactive" onPress={writeFeedback}>
            {FEEDBACK_EMAIL}
          </TideraText>
          .
        </Footnote>
      </TideraScrollView>
      <AnalyzeBar
        buttonId="ImageDetect.AddItemsButton"
        onPress={() => void state.submit(provider)}
        paddingTop={16}
      />
      <AiAnalysisOverlay subject="meal photo" />
    </KeyboardShift>
  );
}

/**
 * The strip's margin of -20 cancels the content's side padding of 20, so the pictures run from
 * edge to edge while the rest stays inset. Photo and minimum height follow the screen: at a height
 * of 900 the photo gets 300 and the content at least 600. The large bottom padding leaves room to
 * scroll the feedback line well up.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  panel: { backgroundColor: colors.background.secondary },
  content: {
    minHeight: Layout.screen.height - 300,
    paddingBottom: 150,
    paddingHorizontal: 20,
    paddingTop: 12,
  },
  strip: { marginHorizontal: -20, marginVertical: 20 },
  photo: { height: Layout.screen.height / 3, width: '100%' },
  noPhoto: { justifyContent: 'center' },
  centred: { textAlign: 'center' },
  learn: { alignSelf: 'center', marginBottom: 8, marginTop: 16 },
  help: { marginBottom: 40, marginTop: 10 },
}));
