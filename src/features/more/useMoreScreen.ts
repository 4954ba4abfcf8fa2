import { useSelector } from 'react-redux';
import { signOut } from '@/api';
import {
  AppService,
  authSelectors,
  NavigationService,
  PopupManager,
  store,
  updateKycStatus,
  type AuthRoot,
} from '@/core';
import { useAppear, useStatusBar } from '@/common-ui';
import { anotherTry } from '@/domain/identity/ways';
import { getAvatarByIdCase, getKycStatusCase, logoutCase } from '@/features/sign-in/offers';
import { kycLook } from './kycStatus';
import type { MenuItem } from './menu';
import { translate } from './texts';

const root = () => store.getState<AuthRoot>();

/** Asks for what may have changed while the member was elsewhere. A failure leaves what is known. */
async function refresh() {
  const id = authSelectors.getAccountInformation(root())?.idUsers;
  if (!id || !authSelectors.isLoggedIn(root())) return;
  void getAvatarByIdCase({ fkUserId: id });
  const kyc = await getKycStatusCase({ userId: id });
  if (kyc.kind === 'accepted') store.dispatch(updateKycStatus({ status: kyc.result }));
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
    message: translate('more.messageSignOut'),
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

const askForPatience = () =>
  void PopupManager.instance?.show({
    title: translate('more.lblKycPending'),
    message: translate('kyc.kycResult.reviewingInfo', {
      day: AppService.instance.moduleConfigs.kyc?.maxReviewingDays || 5,
    }),
    confirmButton: { text: translate('ok') },
  });

export function useMoreScreen() {
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const account = useSelector(authSelectors.getAccountInformation);
  const avatar = useSelector(authSelectors.getAvatarBase64Uri);
  const kycStatus = account?.status || 'LV1';
  const kyc = kycLook(kycStatus);
  useStatusBar('dark');
  useAppear(refresh);

  function openKyc() {
    if (kyc.leadsTo === 'patience') askForPatience();
    else if (kyc.leadsTo === 'benefits')
      NavigationService.navigate('kycBenefitsScreen', { kycStatus });
    else NavigationService.navigate(anotherTry());
  }
  return {
    isLoggedIn,
    /** The picture stays for the member's return, and is shown to no guest. */
    avatar: isLoggedIn ? avatar : undefined,
    name: `${account?.fname ?? ''} ${account?.lname ?? ''}`.trim(),
    kyc,
    openKyc,
    openItem,
    signIn,
    confirmSignOut,
  };
}
