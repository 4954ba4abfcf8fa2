import { useCallback, useState } from 'react';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { signOut } from '@/api';
import {
  AppService,
  authSelectors,
  NavigationService,
  PopupManager,
  store,
  type AuthRoot,
} from '@/core';
import { useAppStateChange, useLatest, useStatusBar } from '@/common-ui';
import { kycLook } from '@/domain/identity/look';
import { openKyc } from '@/domain/identity/openKyc';
import { hasUnsent } from '@/features/chat/offers';
import {
  getAvatarByIdCase,
  getKycStatusCase,
  logoutCase,
  renewOwnRecord,
} from '@/features/sign-in/offers';
import type { MenuItem } from './menu';
import { translate } from './texts';

const root = () => store.getState<AuthRoot>();
const signedInId = (now: AuthRoot) =>
  authSelectors.isLoggedIn(now) ? authSelectors.getAccountInformation(now)?.idUsers : undefined;

/** Asks for what may have changed while the member was elsewhere. A failure leaves what is known. */
function useRefresh() {
  const [isCheckingKyc, setCheckingKyc] = useState(true);
  const member = useSelector(signedInId);
  const refresh = useLatest(async (id?: number) => {
    if (!id) return;
    void renewOwnRecord();
    void getAvatarByIdCase({ fkUserId: id });
    setCheckingKyc(true);
    await getKycStatusCase({ userId: id });
    setCheckingKyc(false);
  });
  // A session can resume when the tab is already there.
  useFocusEffect(useCallback(() => void refresh(member), [member, refresh]));
  const navigation = useNavigation();
  useAppStateChange((next) => next === 'active' && navigation.isFocused() && void refresh(member));
  return { isCheckingKyc: !!member && isCheckingKyc };
}

const tellServer = () =>
  logoutCase({
    fkUser: authSelectors.getAccountInformation(root())?.idUsers ?? -1,
    sessionid: authSelectors.getLoginInformation(root())?.sessionID ?? '',
    deviceId: authSelectors.getDeviceId(root()),
    deviceToken: authSelectors.getDeviceToken(root()),
    token: '',
    app: 1,
  });

/** The popup stays, busy, until the session has ended. */
const confirmSignOut = () =>
  void PopupManager.instance?.show({
    title: translate('more.titleSignOut'),
    message: translate(hasUnsent() ? 'more.messageSignOutUnsent' : 'more.messageSignOut'),
    cancelButton: { text: translate('cancel') },
    confirmButton: {
      text: translate('more.btnSignOut'),
      isPreventModal: true,
      loading: true,
      onPress: () => void signOut(tellServer),
    },
  });

function openItem({ opens, params, isPublic }: MenuItem) {
  if (isPublic) NavigationService.navigateWithoutAuthentication(opens, params);
  else NavigationService.navigate(opens, params);
}

/** Leads to signing in, and back to this tab. */
const signIn = () =>
  NavigationService.navigate('MoreTab', {
    isNeedNavigate: true,
    forceCheckAuthentication: true,
    ignoreCheckBiometrics: true,
  });

export function useMoreScreen() {
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const account = useSelector(authSelectors.getAccountInformation);
  const avatar = useSelector(authSelectors.getAvatarBase64Uri);
  const kycStatus = account?.status || 'LV1';
  const kyc = kycLook(kycStatus);
  useStatusBar('dark');
  const { isCheckingKyc } = useRefresh();

  return {
    isLoggedIn,
    /** The picture stays for the member's return, and is shown to no guest. */
    avatar: isLoggedIn ? avatar : undefined,
    name: `${account?.fname ?? ''} ${account?.lname ?? ''}`.trim(),
    kyc,
    /** Nothing has told the status since the start, and an answer is on its way. */
    isKycToCome: isCheckingKyc && !AppService.instance.hasFirstCheckKycStatus,
    openKyc: () => openKyc(kycStatus, kyc),
    openItem,
    signIn,
    confirmSignOut,
  };
}
