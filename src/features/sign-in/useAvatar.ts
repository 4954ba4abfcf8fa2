import { useEffect, useState } from 'react';
import { convertToNumberSafely } from '@/core';
import { getAvatarByIdCase } from './accountCases';

/** The picture of any user, once it is known. */
export function useAvatar(fkUser: unknown) {
  const fkUserId = convertToNumberSafely(fkUser);
  const [avatar, setAvatar] = useState<{ fkUserId: number; uri?: string }>();
  useEffect(() => {
    if (!fkUserId) return;
    void getAvatarByIdCase({ fkUserId }).then((outcome) => {
      if (outcome.kind === 'accepted') setAvatar({ fkUserId, uri: outcome.result });
    });
  }, [fkUserId]);
  return avatar?.fkUserId === fkUserId ? avatar.uri : undefined;
}
