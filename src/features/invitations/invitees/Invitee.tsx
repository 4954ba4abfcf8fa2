import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { scaledSize } from '@/core';
import { ChipCustom } from '@/common-ui';
import type { ContactRecord } from '@/platform/contacts';
import type { InviteType } from '../invitation';
import { channels } from './channel';

type InviteeProps = {
  inviteType: InviteType;
  invitee: ContactRecord;
  isLocked: boolean;
  onRemove: (invitee: ContactRecord) => void;
  testID: string;
};

/** One of hundreds: drawn anew only when it changes itself, not with each key that is typed above. */
export const Invitee = memo(function Invitee({
  inviteType,
  invitee,
  isLocked,
  onRemove,
  testID,
}: InviteeProps) {
  return (
    <ChipCustom
      size="large"
      disabled={isLocked}
      onClose={() => onRemove(invitee)}
      overrideChipStyle={styles.chip}
      testID={testID}
    >
      {channels[inviteType].addressOf(invitee)}
    </ChipCustom>
  );
});

const styles = StyleSheet.create({ chip: { maxWidth: scaledSize.deviceWidth * 0.8 } });
