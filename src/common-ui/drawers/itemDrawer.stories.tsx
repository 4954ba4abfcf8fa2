import { Box } from '../box';
import { LightTheme } from '../theme';
import { playable } from '../helpers/playable';
import { ItemDrawer as PlainItemDrawer, type ItemDrawerProps } from '.';

export default { title: 'Drawers/ItemDrawer' };

const ItemDrawer = playable(PlainItemDrawer, {
  controls: {
    title: '',
    subTitle: '',
    itemVariant: ['outline', 'outline-only-bottom'],
    isSelected: false,
    isMultipleSelected: false,
    isMultiLine: false,
    isLoading: false,
    borderImage: true,
    roundedImage: true,
    isCountryCode: false,
    colorActive: '',
    backgroundColorActive: '',
    colorUnActive: '',
    backgroundColorUnActive: '',
  },
});

const { colors, components, images } = LightTheme;

const Add = (props: ItemDrawerProps) => (
  <ItemDrawer
    roundedImage={false}
    titleVariant="bodyBold"
    titleStyle={{ color: '#333333', fontSize: 16 }}
    onPress={() => undefined}
    {...props}
  />
);

export const AddBankAccount = () => (
  <Add
    title="Bank Account"
    image={{ source: images.bank_account_ic_add, style: { borderWidth: 0 } }}
    borderImage={false}
  />
);
export const AddCashCard = () => (
  <Add title="Cash Card" image={{ source: images.cash_card_bg, rounded: true }} />
);
export const AddCreditCard = () => (
  <Add
    title="Credit Card"
    image={{ source: images.credit_card_ic_add, style: { borderWidth: 0 } }}
    borderImage={false}
  />
);

const sample = { title: 'Ocean Grill', subTitle: 'Restaurants and bars', onPress: () => undefined };
const long = {
  title: 'The Old Harbour Bakery and Coffee House at the Western Esplanade',
  subTitle: 'Bread, cakes, breakfast and lunch, every day from early in the morning until late',
};

export const States = () => (
  <Box gap={8}>
    <ItemDrawer {...sample} />
    <ItemDrawer {...sample} isSelected />
    <ItemDrawer {...sample} isSelected image={{ source: images['image-example'] }} />
    <ItemDrawer {...sample} icon={components.icons.locationPrimary} isCountryCode />
    <ItemDrawer {...sample} isMultipleSelected />
    <ItemDrawer
      {...sample}
      isMultipleSelected
      isSelected
      image={{ source: images['image-example'] }}
    />
    <ItemDrawer {...sample} {...long} />
    <ItemDrawer {...sample} {...long} isMultiLine isSelected />
    <ItemDrawer isLoading />
    <ItemDrawer {...sample} itemVariant="outline-only-bottom" isSelected />
  </Box>
);

export const Colors = () => (
  <Box gap={8}>
    {[true, false].map((isSelected) => (
      <ItemDrawer
        {...sample}
        key={String(isSelected)}
        isSelected={isSelected}
        isMultipleSelected
        colorActive={colors.success}
        backgroundColorActive={colors.grayscale12}
        colorUnActive={colors.error}
        backgroundColorUnActive={colors.background}
      />
    ))}
  </Box>
);
