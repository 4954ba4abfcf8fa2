import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type Holding, startTask } from '@/core';
import { documentPictures } from '@/platform/document-camera';
import { isPassport } from './documents';
import type { EarlierSubmission } from './identityCases';

export type Side = 'frontImage' | 'backImage';

export type SubmissionState = {
  /** The kind of document, as the server names it; nothing before the member has chosen one. */
  documentType?: string;
  /** Addresses of what was photographed, or of what was sent before. */
  frontImage?: string;
  backImage?: string;
  /** What the member has sent before and tries again with. */
  earlier?: EarlierSubmission;
};

const initialState: SubmissionState = {};

const slice = createSlice({
  name: 'more/KYC',
  initialState,
  reducers: {
    resubmit: (_, { payload }: PayloadAction<EarlierSubmission>): SubmissionState => ({
      earlier: payload,
    }),
    /** Pictures are of one document: of another one, only what was sent of it before can be used. */
    chooseDocument({ earlier }, { payload: documentType }: PayloadAction<string>) {
      const isSentBefore = earlier?.idType === documentType;
      return {
        earlier,
        documentType,
        frontImage: (isSentBefore && earlier.image) || undefined,
        backImage: (isSentBefore && !isPassport(documentType) && earlier.backImage) || undefined,
      };
    },
    setPicture(state, { payload }: PayloadAction<{ side: Side; address: string }>) {
      state[payload.side] = payload.address;
    },
    giveUp: ({ earlier }) => ({ earlier }),
    sent: () => initialState,
  },
});

/** What is collected from screen to screen, until it is sent. It leaves this device by that road alone. */
export const submissionSlice = slice;
export const submissionActions = slice.actions;
export type SubmissionRoot = Holding<typeof slice>;
export const getSubmission = (root: SubmissionRoot) => root['more/KYC'];

/** Whether the server has the picture. */
export const isAtServer = (address: string) => /^https?:\/\//.test(address);

const photosIn = (root: unknown) => {
  const { frontImage, backImage } = getSubmission(root as SubmissionRoot);
  return [frontImage, backImage].filter((address) => !!address && !isAtServer(address)) as string[];
};

/** Taken again, sent, given up or left behind by a member who is gone: no photo outlives its use. */
export function dropUnusedPhotos() {
  startTask({
    predicate: (_action, now, before) =>
      getSubmission(now as SubmissionRoot) !== getSubmission(before as SubmissionRoot),
    effect(_action, { getState, getOriginalState }) {
      const used = photosIn(getState());
      for (const address of photosIn(getOriginalState()))
        if (!used.includes(address)) void documentPictures.remove(address);
    },
  });
}

/** Nor does one of a run that was ended in the middle. */
export const dropPhotosOfLastRun = () => documentPictures.removeAll();
