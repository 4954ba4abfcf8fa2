import { StyleSheet } from 'react-native';
import type { IconBuilder, IconPicture } from '@/icons';
import { Box } from '../box';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { withIconResizeHOC } from './withIconResizeHOC';

export default { title: 'Icons/Registry', notes: 'What screens draw by name: `components.icons`.' };

type Icon = IconPicture | IconBuilder;
type Table = Record<string, unknown>;

const { colors, components } = LightTheme;
const isIcon = (entry: unknown): entry is Icon =>
  typeof entry === 'function' ||
  (typeof entry === 'object' && entry !== null && '$$typeof' in entry);
/** Made for a ground of colour. */
const isWhite = (name: string) =>
  /white/i.test(name) ||
  /^(bag|camera|checkDoneCircle|checkFilled|logo|playArrow|receipt|receive|redeem|storeCustom)$/.test(
    name,
  );

function Icons({ table, side = 28 }: { table: Table; side?: number }) {
  const icons = Object.entries(table).filter((row): row is [string, Icon] => isIcon(row[1]));
  return (
    <Box row wrap gap={4}>
      {icons.map(([name, icon]) => (
        <Box key={name} width={side + 34} alignCenter gap={2}>
          <Box padding={4} backgroundColor={isWhite(name) ? colors.primary : undefined} radius="md">
            {withIconResizeHOC(icon, { s: side }, true)}
          </Box>
          <Text variants="caption" textAlignCenter style={styles.name}>
            {name}
          </Text>
        </Box>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  name: { alignSelf: 'stretch', fontSize: 8, lineHeight: 10 },
});

const all = Object.entries(components.icons);
const part = (from: number, to?: number) => Object.fromEntries(all.slice(from, to));

export const FirstHundred = () => <Icons table={part(0, 100)} />;
export const SecondHundred = () => <Icons table={part(100, 200)} />;
export const Rest = () => <Icons table={part(200)} />;
export const MoreMenu = () => <Icons table={components.icons.moreScreen} side={48} />;

const { icons } = components;
const drawings = {
  emptyData: icons.emptyData,
  emptySearch: icons.emptySearch,
  emptyMerchantList: icons.emptyMerchantList,
  emptyProductList: icons.emptyProductList,
  conversationEmpty: icons.conversationEmpty,
  myOrderEmpty: icons.myOrderEmpty,
  shoppingEmptyCart: icons.shoppingEmptyCart,
  causeEmpty: icons.causeEmpty,
  noAccessLocation: icons.noAccessLocation,
  emptyMerchantListCustom: icons.emptyMerchantListCustom,
  kycIntro: icons.kycIntro,
  documentReviewing: icons.documentReviewing,
  submitKycFailCustom: icons.submitKycFailCustom,
  documentInstruction1: icons.documentInstruction1,
  documentInstruction2: icons.documentInstruction2,
  documentInstruction3: icons.documentInstruction3,
  faceGuideline1: icons.faceGuideline1,
  faceGuideline2: icons.faceGuideline2,
  faceGuideline3: icons.faceGuideline3,
  paymentSuccessIcon: icons.paymentSuccessIcon,
  paymentFailedIcon: icons.paymentFailedIcon,
  awesome: icons.awesome,
  nfcScanIcon: icons.nfcScanIcon,
  howToEarnPointsCustom: icons.howToEarnPointsCustom,
  myRewardsCustom: icons.myRewardsCustom,
  pointRedemptionCustom: icons.pointRedemptionCustom,
  rewardOptionsCustom: icons.rewardOptionsCustom,
  pointBalanceIconBgCustom: icons.pointBalanceIconBgCustom,
  biometricCustom: icons.biometricCustom,
};

/** The larger ones, near the size that screens show them in. */
export const Drawings = () => <Icons table={drawings} side={84} />;
export const Invites = () => (
  <Icons table={{ ...icons.inviteUser, ...icons.moreScreen.inviteFriendsScreen }} side={64} />
);
