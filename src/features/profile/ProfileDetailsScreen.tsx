import { useState } from 'react';
import { showError } from '@/api';
import { memberId } from '@/core';
import { RecordScreen, SchemaSkeleton, useAppear, useItemDetail } from '@/common-ui';
import { getProfileDetails } from '@/domain/profile/profileCases';
import { getAvatarByIdCase } from '@/features/sign-in/offers';
import type { ProfileRecord } from './draft';
import { ProfileForm } from './ProfileForm';
import { translate } from './texts';

const ask = () => getProfileDetails({ userId: memberId() });

/** The member's own record. What is typed goes only when the member pulls for the server's. */
export default function ProfileDetailsScreen() {
  const first = useItemDetail({ ask, renewOn: [], tell: showError });
  const [pulled, setPulled] = useState<{ record: ProfileRecord; count: number }>();
  const [isRefreshing, setRefreshing] = useState(false);
  useAppear(() => getAvatarByIdCase({ fkUserId: memberId() }));

  async function refresh() {
    setRefreshing(true);
    const outcome = await ask();
    setRefreshing(false);
    const record = outcome.kind === 'accepted' && outcome.result;
    if (record) setPulled((before) => ({ record, count: (before?.count ?? 0) + 1 }));
    else showError(outcome);
  }
  const record = pulled?.record ?? first.item;
  if (record)
    return (
      <ProfileForm
        key={pulled?.count}
        record={record}
        isRefreshing={isRefreshing}
        onRefresh={() => void refresh()}
      />
    );
  return (
    <RecordScreen
      title={translate('profileDetails.title')}
      detail={first}
      skeleton={<SchemaSkeleton items={blocks} speed={1500} />}
    >
      {() => null}
    </RecordScreen>
  );
}

const field = { height: 48, borderRadius: 8, marginTop: 32 };
const blocks = [
  { width: 120, height: 120, borderRadius: 60, alignSelf: 'center', marginTop: 56 } as const,
  { width: 140, height: 16, borderRadius: 4, alignSelf: 'center', marginTop: 12 } as const,
  { width: 96, height: 20, borderRadius: 4, alignSelf: 'center', marginTop: 8 } as const,
  ...Array.from({ length: 5 }, () => field),
];
