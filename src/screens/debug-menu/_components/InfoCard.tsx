/*
 * Builds a card out of optional parts, where leaving out a prop leaves out its part. The container
 * decides whether the card as a whole can be pressed; inside it come the picture, header, title
 * row, description, button and feedback, in that order. The icon and the close control are
 * prepared before the layout, because their place depends on which other parts are there.
 */
import { Image, type ImageSource } from 'expo-image';
import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CardCloseButton } from '@/design-system/buttons/CardCloseButton';
import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { MiniButton } from '@/design-system/buttons/MiniButton';
import { ThumbsFeedback } from '@/design-system/inputs/ThumbsFeedback';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { TideraText } from '@/design-system/typography/TideraText';

import { InfoCardContainer } from './InfoCardContainer';

interface InfoCardProps {
  headerText?: string;
  headerIcon?: ImageSource;
  /** In place of the icon. */
  headerIconElement?: ReactNode;
  /**
   * Applies to the box around the icon; an image from headerIcon keeps its own 13 by 13.
   */
  headerIconStyle?: StyleProp<ViewStyle>;
  titleText?: string;
  descriptionText?: string;
  descriptionImage?: ImageSource;
  /**
   * This text alone decides whether the button is drawn.
   */
  buttonText?: string;
  cardOnPress?: () => void;
  /**
   * Falls back to cardOnPress when undefined, so a button without its own handler does what the
   * card does.
   */
  buttonOnPress?: () => void;
  closeOnPress?: () => void;
  /**
   * Thumbs up arrives as true, down as false. The question is shown only when this is given.
   */
  onSolicitFeedback?: (isUseful: boolean) => void;
  defaultPadding?: boolean;
  defaultMargin?: boolean;
}

/** A card that tells something, with whatever it is given: a picture, a button, a way to close it, thumbs. */
export const InfoCard = memo(function InfoCard({
  headerText,
  headerIcon,
  headerIconElement,
  headerIconStyle,
  titleText,
  descriptionText,
  descriptionImage,
  buttonText,
  cardOnPress,
  buttonOnPress = cardOnPress,
  closeOnPress,
  onSolicitFeedback,
  defaultPadding = false,
  defaultMargin = false,
}: InfoCardProps) {
  const styles = createStyles(useTheme());
  // The element wins over the image unless it is null or undefined; an element of false therefore
  // means no icon, even if headerIcon is set. Boolean keeps a bare value such as an empty string
  // from being rendered inside a View, where React Native accepts no loose text.
  const icon = Boolean(headerIconElement ?? headerIcon) && (
    <View style={[styles.icon, headerIconStyle]}>
      {headerIconElement ?? <Image source={headerIcon} style={styles.icon} />}
    </View>
  );
  // It has one place: over the picture, else in the first row.
  const closeInRow = closeOnPress && !descriptionImage && (
    <CardCloseButton buttonId="infoCard.closeButton" onPress={closeOnPress} />
  );
  // The icon and closeInRow each appear in two rows under opposite conditions, so they are drawn
  // once. With a header they go in the header row; without one they move to the title row, which
  // is why that row is rendered even when titleText is missing.
  return (
    <InfoCardContainer
      cardOnPress={cardOnPress}
      defaultMargin={defaultMargin}
      defaultPadding={defaultPadding}>
      {descriptionImage && (
        <View style={[styles.picture, defaultPadding && styles.pictureOverPadding]}>
          <Image contentFit="cover" source={descriptionImage} style={styles.fill} />
          {closeOnPress && (
            <IconOpacityButton
              accessibilityLabel="Close"
              buttonId="infoCard.closeButton"
              containerStyle={styles.closeOverPicture}
              iconProps={{ size: 20 }}
              name="close"
              onPress={closeOnPress}
              style={styles.closeDisc}
            />
          )}
        </View>
      )}
      {Boolean(headerText) && (
        <View style={styles.row}>
          {icon}
          <TideraText color="secondary" fontSize={13} fontWeight="500" style={styles.fill}>
            {headerText}
          </TideraText>
          {closeInRow}
        </View>
      )}
      <View style={[styles.row, Boolean(descriptionText) && styles.titleOverText]}>
        {!headerText && icon}
        <TideraText fontSize={16} fontWeight="600" style={styles.fill}>
          {titleText}
        </TideraText>
        {!headerText && closeInRow}
      </View>
      {Boolean(descriptionText) && <Callout fontWeight="400">{descriptionText}</Callout>}
      {Boolean(buttonText) && (
        <MiniButton
          testID="infoCard.button"
          containerStyle={styles.button}
          onPress={buttonOnPress}
          title={buttonText}
          type="elevatedLow"
        />
      )}
      {onSolicitFeedback && (
        <View style={styles.feedback}>
          <TideraText color="tertiary" fontSize={14} style={styles.question}>
            Is this useful?
          </TideraText>
          <ThumbsFeedback
            downButtonId="infoCard.thumbDown"
            onThumbPress={(thumb) => onSolicitFeedback(thumb === 'up')}
            upButtonId="infoCard.thumbUp"
          />
        </View>
      )}
    </InfoCardContainer>
  );
});

/**
 * The picture's margins of -16 cancel the container's padding of 16, so it reaches the card's
 * edges; change both together. The close disc is a circle because its radius of 16 is half of 32,
 * and its icon of 20 leaves 6 on each side. Its opacity is appended to the colour as text, which
 * works only while that colour is a hex string without alpha of its own.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  fill: { flex: 1 },
  icon: { height: 13, width: 13 },
  picture: { height: 210, marginBottom: spacing.sm },
  pictureOverPadding: { marginHorizontal: -16, marginTop: -16 },
  closeOverPicture: { position: 'absolute', right: spacing.sm, top: spacing.sm },
  closeDisc: {
    alignItems: 'center',
    backgroundColor: colors.background.primary + HexOpacity.percent50,
    borderRadius: 16,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  titleOverText: { marginBottom: spacing.s },
  button: { alignSelf: 'flex-end', marginTop: spacing.sm },
  feedback: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    justifyContent: 'flex-end',
    marginTop: spacing.sm,
  },
  question: { fontStyle: 'italic' },
}));
