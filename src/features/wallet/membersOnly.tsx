import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { authSelectors } from '@/core';

/** What a tab has loaded for a member goes when the member does. */
export const membersOnly = (Tab: ComponentType) =>
  function MembersTab() {
    return useSelector(authSelectors.isLoggedIn) ? <Tab /> : null;
  };
