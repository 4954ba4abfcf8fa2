import { useRef } from 'react';
import { logger, MediaPickerUtils } from '@/core';
import {
  ActionSheet,
  resizeImageAndGetBase64,
  type SheetHandle,
  toastDanger,
  useIsMounted,
} from '@/common-ui';
import { askForCamera } from '@/domain/camera/askForCamera';
import { keyboard } from '@/platform/keyboard';
import type { Picture } from './picture';
import { translate } from './texts';

const sources = [
  ['camera', () => MediaPickerUtils.launchCamera({ mediaType: 'photo' })],
  ['photoLibrary', () => MediaPickerUtils.launchLibrary({ mediaType: 'photo', selectionLimit: 1 })],
] as const;
type Source = (typeof sources)[number][1];

/** Asks for a photo of the member, and hands it over upright and small. */
export function usePickPicture(onPicked: (picture: Picture) => void) {
  const sheet = useRef<SheetHandle>(null);
  const chosen = useRef<Source>(undefined);
  const isMounted = useIsMounted();

  async function take() {
    const source = chosen.current;
    chosen.current = undefined;
    if (!source) return;
    try {
      const [asset] = (await source()).assets ?? [];
      if (!asset) return;
      const picture = await resizeImageAndGetBase64(asset);
      if (!isMounted()) return;
      if (picture) onPicked(picture);
      else toastDanger(translate('profileDetails.pictureUnreadable'));
    } catch (error) {
      logger.warn('No picture was taken:', (error as Error).message);
    }
  }
  return {
    async pick() {
      keyboard.dismiss();
      const isAllowed = await askForCamera({
        title: translate('kyc.jumio.cameraDenied'),
        message: translate('kyc.jumio.cameraRemind'),
      });
      if (isAllowed) sheet.current?.open();
    },
    sheet: (
      <ActionSheet
        ref={sheet}
        header={translate('profileDetails.uploadPhotoFrom')}
        actions={sources.map(([key, source]) => ({
          key,
          title: translate(`profileDetails.${key}`),
          onPress: () => void (chosen.current = source),
        }))}
        onClosed={() => void take()}
        testID="profile_picture"
      />
    ),
  };
}
