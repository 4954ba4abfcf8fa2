import { useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { NavigationService, scaled, translate } from '@/core';
import { isOwn, isTinted } from '@/icons/pictures';
import { CachedImage, type CachedImageProps } from '@/platform/image-cache';
import { concatTestID, makeTestAttributes } from '../helpers/testAttributes';
import { SkeletonPlaceholder } from '../loading/SkeletonPlaceholder';
import { LightTheme } from '../theme';

type Source = CachedImageProps['source'];

/** Width to height. */
export const ImageRatios = {
  oneToOne: 'oneToOne',
  fourToThree: 'fourToThree',
  sixteenToNine: 'sixteenToNine',
  sixteenToTen: 'sixteenToTen',
  none: 'none',
} as const;

const ratios: Record<keyof typeof ImageRatios, number | undefined> = {
  oneToOne: 1,
  fourToThree: 4 / 3,
  sixteenToNine: 16 / 9,
  sixteenToTen: 1.6,
  none: undefined,
};

export type ImageCoreProps = Omit<CachedImageProps, 'style'> & {
  /** Shown while the picture loads and when it can't be had. */
  thumbnail?: Source;
  /** An avatar is square. */
  variant?: 'default' | 'avatar';
  ratio?: keyof typeof ImageRatios;
  /** Whether a thin line and small corners set it off from its ground. */
  isFramed?: boolean;
  /** A circle or a pill. */
  rounded?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Grey blocks in place of the placeholder while the picture loads. */
  useSkeletonLoading?: boolean;
  /** The same while the caller itself is loading. */
  showSkeletonLoading?: boolean;
  /** A tap opens the picture on a screen of its own. */
  isShowImageFullScreen?: boolean;
};

const addressOf = (source: Source): string | number | undefined => {
  const one = Array.isArray(source) ? source[0] : source;
  return typeof one === 'object' ? one.uri : one;
};

export function ImageCore({
  source,
  thumbnail,
  variant = 'default',
  ratio,
  isFramed = true,
  rounded = false,
  style,
  useSkeletonLoading = false,
  showSkeletonLoading = false,
  isShowImageFullScreen = false,
  onLoad,
  onError,
  testID,
  ...rest
}: ImageCoreProps) {
  const address = addressOf(source);
  // What became of an address. Another one starts afresh: a row of a list draws many, one after another.
  const [ended, setEnded] = useState<{ address: typeof address; isShown: boolean }>();
  const end = ended?.address === address ? ended : undefined;

  const placeholder =
    thumbnail ?? images[variant === 'avatar' ? 'user-avatar-default' : 'image-default'];
  const isMissing = !address || end?.isShown === false;
  const isLoading = !isMissing && !end && typeof address === 'string' && !isOwn(source);
  const aspectRatio = variant === 'avatar' ? 1 : ratio && ratios[ratio];

  const frame = [
    styles.box,
    isFramed && styles.frame,
    rounded && styles.rounded,
    aspectRatio !== undefined && { aspectRatio },
    style,
  ];
  const content = (
    <>
      <CachedImage
        {...rest}
        source={isMissing ? placeholder : source}
        tintColor={isTinted(source) ? colors.primary : undefined}
        style={styles.picture}
        onLoad={() => {
          if (!isMissing) setEnded({ address, isShown: true });
          onLoad?.();
        }}
        onError={() => {
          if (!isMissing) setEnded({ address, isShown: false });
          onError?.();
        }}
        testID={testID && concatTestID(testID, 'image')}
      />
      {isLoading && !useSkeletonLoading && (
        <CachedImage
          source={placeholder}
          style={styles.picture}
          testID={testID && concatTestID(testID, 'default_image')}
        />
      )}
      {(showSkeletonLoading || (isLoading && useSkeletonLoading)) && (
        <SkeletonPlaceholder style={StyleSheet.absoluteFill} angle="leftTopToBottomRight">
          <SkeletonPlaceholder.Item width="100%" height="100%" />
        </SkeletonPlaceholder>
      )}
    </>
  );
  const attributes = testID ? makeTestAttributes(testID) : undefined;
  if (!isShowImageFullScreen)
    return (
      <View style={frame} {...attributes}>
        {content}
      </View>
    );
  return (
    <Pressable
      role="button"
      aria-label={rest.accessibilityLabel ?? translate('show')}
      disabled={isMissing}
      onPress={() => NavigationService.navigateWithoutAuthentication('imageFullScreen', { source })}
      style={frame}
      {...attributes}
    >
      {content}
    </Pressable>
  );
}

const { borderWidths, colors, images, radius } = LightTheme;
const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  frame: {
    borderWidth: borderWidths.tiny,
    borderColor: colors.black4,
    borderRadius: scaled(radius.sm),
  },
  rounded: { borderRadius: radius.full },
  // Else a picture of the application's own is drawn in the size of its file.
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
