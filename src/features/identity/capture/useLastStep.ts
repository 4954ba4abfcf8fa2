import { NavigationService } from '@/core';
import { type Form, useSwipeBack } from '@/common-ui';
import { askToDropPictures } from './askToDropPictures';

/**
 * Back from the last step loses the photos and what was typed, so the member is asked first, whichever way
 * back it is. Nobody leaves while it is sent.
 */
export function useLastStep<Values extends object>(form: Form<Values>) {
  function goBack() {
    if (!form.get().isSubmitting) askToDropPictures(NavigationService.goBack);
  }
  useSwipeBack(() => {
    goBack();
    return true;
  });
  return goBack;
}
