import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { logger, NavigationService, store, useRouteParams } from '@/core';
import { toastDanger, useStatusBar, useSwipeBack } from '@/common-ui';
import { useCamera } from '@/domain/camera/useCamera';
import {
  documentPictures,
  type Cut,
  type DocumentCameraHandle,
  type Photo,
} from '@/platform/document-camera';
import { getSubmission, submissionActions, type SubmissionRoot } from '../submissionSlice';
import { translate } from '../texts';
import { cutOf, frameOf } from './frame';
import { PreviewPictureSide, TakePictureSide } from './sides';

/** In pixels: the small print of a document can be read, and no more is sent. */
const longestSide = 1600;

/** The camera for one side of a document. */
export function useTakeDocument() {
  const navigation = useNavigation();
  const { takePictureSide: taken = TakePictureSide.frontSize } =
    useRouteParams<'takeDocumentScreen'>();
  const isBack = taken === TakePictureSide.backSide || taken === TakePictureSide.preTakeBackSize;
  const previewPictureSide = isBack ? PreviewPictureSide.backSide : PreviewPictureSide.frontSize;
  const { documentType = '' } = useSelector((root: SubmissionRoot) => getSubmission(root));
  const frame = frameOf(documentType);

  const view = useRef<DocumentCameraHandle>(null);
  const area = useRef({ width: 0, height: 0 });
  const [isWorking, setWorking] = useState(false);
  const [hasFlash, setFlash] = useState(true);
  const camera = useCamera({ isResting: false });
  useStatusBar('light');

  async function keep(photo: Photo, cut?: Cut) {
    const address = await documentPictures.keep(photo, { cut, longestSide });
    // Who has gone elsewhere meanwhile stays there, and leaves no picture behind.
    if (!navigation.isFocused()) return documentPictures.remove(address);
    const side = isBack ? 'backImage' : 'frontImage';
    store.dispatch(submissionActions.setPicture({ side, address }));
    NavigationService.replace('documentPreviewScreen', { previewPictureSide });
  }

  async function work(step: () => Promise<unknown>) {
    if (isWorking) return;
    setWorking(true);
    try {
      await step();
    } catch (error) {
      logger.error('A document could not be photographed:', (error as Error).message);
      toastDanger(translate('kyc.documentInstruction.msgUnreadable'));
    }
    setWorking(false);
  }

  function goBack() {
    if (isWorking) return;
    if (taken === TakePictureSide.frontSize) NavigationService.goBack();
    else NavigationService.replace('documentPreviewScreen', { previewPictureSide });
  }
  useSwipeBack(() => {
    goBack();
    return true;
  });

  return {
    view,
    frame,
    camera,
    isWorking,
    flash: documentPictures.hasFlash
      ? { isOn: hasFlash, toggle: () => setFlash(!hasFlash) }
      : undefined,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => void (area.current = nativeEvent.layout),
    capture: () =>
      work(async () => {
        const photo = await view.current?.takePhoto();
        if (photo) await keep(photo, cutOf(photo, area.current, frame));
      }),
    /** Where there may be no camera, a picture that was taken before serves. */
    choose: documentPictures.canPick
      ? () =>
          work(async () => {
            const photo = await documentPictures.pick();
            if (photo) await keep(photo);
          })
      : undefined,
    goBack,
  };
}
