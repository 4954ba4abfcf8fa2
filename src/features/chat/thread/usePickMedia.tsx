import { useRef, useState } from 'react';
import { AppConfig, logger, MediaPickerUtils, PopupManager } from '@/core';
import { ActionSheet, type SheetHandle, useIsMounted } from '@/common-ui';
import { askForCamera } from '@/domain/camera/askForCamera';
import type { MediaAsset, Picked } from '@/platform/media';
import type { MediaFile } from '../outboxSlice';
import { translate } from '../texts';
import { kindOf, MessageType } from '../vocabulary';

/** Megabytes. */
const largest = 5;

async function takeNow(mediaType: 'photo' | 'video') {
  const isAllowed = await askForCamera({
    title: translate('chat.errorMessage.cameraDenied'),
    message: translate('chat.errorMessage.cameraNeeded'),
  });
  return isAllowed ? MediaPickerUtils.launchCamera({ mediaType }) : {};
}

const sources = [
  ['imageFromCamera', () => takeNow('photo')],
  ['videoFromCamera', () => takeNow('video')],
  ['mediaFromLibrary', () => MediaPickerUtils.launchLibrary({ selectionLimit: 1 })],
] as const;
type Source = () => Promise<Picked>;

const tell = (problem: 'mediaMaxSize' | 'mediaUnreadable') =>
  void PopupManager.instance?.show({
    message: translate(`chat.errorMessage.${problem}`, { maxSize: `${largest}MB` }),
    messageHighlight: AppConfig.APP_NAME,
    confirmButton: { text: translate('ok') },
  });

/** Others tell by a file's ending what is in it. */
function nameOf({ fileName = 'media', type }: MediaAsset) {
  const ending = type.startsWith('video') ? 'mp4' : type === 'image/png' ? 'png' : 'jpg';
  return `${fileName.replace(/\.\w+$/, '')}.${ending}`;
}

async function fileFrom(source: Source): Promise<MediaAsset | undefined> {
  const [picked] = (await source()).assets ?? [];
  if (!picked) return undefined;
  const isVideo = kindOf(picked.type) === 'video';
  const small = await (
    isVideo
      ? MediaPickerUtils.compressVideo(picked, largest)
      : MediaPickerUtils.compressImage(picked)
  ).catch(() => undefined);
  if (!small) return tell('mediaUnreadable');
  return MediaPickerUtils.validateMediaSize(small, largest) ? small : tell('mediaMaxSize');
}

type Written = { body: string; type: MessageType; file: MediaFile };

/** Asks for a picture or a video, and hands it over small enough to be sent. */
export function usePickMedia(onPicked: (written: Written) => void) {
  const sheet = useRef<SheetHandle>(null);
  const chosen = useRef<Source>(undefined);
  const isMounted = useIsMounted();
  const [isPreparing, setPreparing] = useState(false);

  async function take() {
    const source = chosen.current;
    chosen.current = undefined;
    if (!source) return;
    setPreparing(true);
    try {
      const file = await fileFrom(source);
      if (!file || !isMounted()) return;
      const isVideo = kindOf(file.type) === 'video';
      onPicked({
        body: translate(isVideo ? 'chat.notification.sentAVideo' : 'chat.notification.sentAnImage'),
        type: isVideo ? MessageType.video : MessageType.image,
        file: { uri: file.uri, contentType: file.type, name: nameOf(file) },
      });
    } catch (error) {
      logger.warn('Nothing was picked:', (error as Error).message);
    } finally {
      if (isMounted()) setPreparing(false);
    }
  }
  return {
    isPreparing,
    pick: () => sheet.current?.open(),
    sheet: (
      <ActionSheet
        ref={sheet}
        header={translate('chat.messagesList.uploadMedia')}
        actions={sources.map(([key, source]) => ({
          key,
          title: translate(`chat.messagesList.${key}`),
          onPress: () => void (chosen.current = source),
        }))}
        onClosed={take}
        testID="chat_media"
      />
    ),
  };
}
