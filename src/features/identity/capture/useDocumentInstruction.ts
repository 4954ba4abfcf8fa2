import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { NavigationService, store } from '@/core';
import { useOnceDrawn } from '@/common-ui';
import { allowedDocuments, getDocumentType, getDocumentTypeRaw } from '../documents';
import { getSubmission, submissionActions, type SubmissionRoot } from '../submissionSlice';
import { PreviewPictureSide, TakePictureSide } from './sides';

/** Which document the member proves who they are with. */
export function useDocumentInstruction() {
  const { earlier } = useSelector((root: SubmissionRoot) => getSubmission(root));
  const [kind, setKind] = useState(() =>
    earlier?.idType ? getDocumentType(earlier.idType) : allowedDocuments()[0],
  );
  // Whoever leaves from here has given up.
  useEffect(() => () => void store.dispatch(submissionActions.giveUp()), []);

  return {
    kind,
    setKind,
    isResubmission: !!earlier,
    goOn: useOnceDrawn(() => {
      const documentType = getDocumentTypeRaw(kind ?? 'id');
      store.dispatch(submissionActions.chooseDocument(documentType));
      if (earlier?.idType === documentType && earlier.image)
        NavigationService.push('documentPreviewScreen', {
          previewPictureSide: PreviewPictureSide.frontSize,
        });
      else
        NavigationService.push('takeDocumentScreen', {
          takePictureSide: TakePictureSide.frontSize,
        });
    }),
  };
}
