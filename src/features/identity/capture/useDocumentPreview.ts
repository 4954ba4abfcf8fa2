import { useSelector } from 'react-redux';
import { NavigationService, useRouteParams } from '@/core';
import { useProportions, useSwipeBack } from '@/common-ui';
import { isPassport } from '../documents';
import { getSubmission, isAtServer, type SubmissionRoot } from '../submissionSlice';
import { translate } from '../texts';
import { askToDropPictures } from './askToDropPictures';
import { proportionsOf } from './frame';
import { PreviewPictureSide, TakePictureSide } from './sides';

const { frontSize, backSide } = PreviewPictureSide;

/** One side of the document, and what comes after it. */
export function useDocumentPreview() {
  const { previewPictureSide = frontSize } = useRouteParams<'documentPreviewScreen'>();
  const submission = useSelector((root: SubmissionRoot) => getSubmission(root));
  const { documentType = '', frontImage, backImage, earlier } = submission;
  const hasOneSide = isPassport(documentType);
  const isBack = previewPictureSide === backSide && !!backImage;
  const isLast = isBack || hasOneSide;

  function label() {
    if (earlier) return translate('next');
    return translate(`kyc.documentInstruction.${isLast ? 'btnFinish' : 'btnScanTheBack'}`);
  }
  function goBack() {
    if (isBack && !hasOneSide)
      NavigationService.replace('documentPreviewScreen', { previewPictureSide: frontSize });
    else askToDropPictures(() => NavigationService.goBack());
  }
  useSwipeBack(() => {
    goBack();
    return true;
  });

  const picture = isBack ? backImage : frontImage;
  // To measure one of the server's would leave it on the phone's disk.
  const measured = picture && !isAtServer(picture) ? picture : undefined;
  return {
    picture,
    // One that was chosen from a file may be upright.
    proportions: Math.max(useProportions(measured, proportionsOf(documentType)), 0.75),
    label: label(),
    captureAgain: () =>
      NavigationService.replace('takeDocumentScreen', {
        takePictureSide: isBack
          ? TakePictureSide.preTakeBackSize
          : TakePictureSide.preTakeFrontSize,
      }),
    goOn() {
      if (isLast) NavigationService.replace('generalInformationStep');
      // It was sent with an earlier try.
      else if (backImage && earlier?.idType === documentType)
        NavigationService.replace('documentPreviewScreen', { previewPictureSide: backSide });
      else
        NavigationService.replace('takeDocumentScreen', {
          takePictureSide: TakePictureSide.backSide,
        });
    },
    goBack,
  };
}
