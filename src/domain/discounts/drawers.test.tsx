import { useState } from 'react';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { changed } from '@/api';
import { PopupManager } from '@/core';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { CouponDrawer } from './CouponDrawer';
import type { CouponRecord } from '@/domain/coupons/coupon';
import type { GiftCardSelection } from './discounts';
import { GiftCardDrawer } from './GiftCardDrawer';
import { PointRedemptionDrawer } from './PointRedemptionDrawer';

runSandbox();

const chosen = jest.fn();
beforeEach(() => chosen.mockClear());

const harbourCoffee = 2001;
/** Several at once, as a busy phone hands them over: before anything is drawn. */
const press = (...ids: string[]) =>
  act(async () => ids.forEach((testID) => fireEvent.press(screen.getByTestId(testID))));
/** What is choosing has gone, and with it what it showed. */
const isGone = (testID: string) =>
  waitFor(() => expect(screen.queryAllByTestId(testID).length).toBe(0));

type Shown<Choice> = {
  visible: boolean;
  onDismiss: () => void;
  onSuccess: (choice: Choice) => void;
  value: Choice;
};

/** A screen that keeps what was chosen, as a confirmation does. */
async function renderOwner<Choice>(first: Choice, draw: (shown: Shown<Choice>) => React.ReactNode) {
  setUpStore();
  await sandbox.signIn();
  let open = () => {};
  await renderScreen(function Owner() {
    const [value, setValue] = useState(first);
    const [visible, setVisible] = useState(true);
    open = () => setVisible(true);
    return draw({
      value,
      visible,
      onDismiss: () => setVisible(false),
      onSuccess(choice) {
        chosen(choice);
        setValue(() => choice);
      },
    });
  });
  return () => act(async () => open());
}

describe('a coupon', () => {
  const render = () =>
    renderOwner<CouponRecord | undefined>(undefined, ({ value, ...shown }) => (
      <CouponDrawer {...shown} selectedCoupon={value} merchantId={harbourCoffee} />
    ));
  const rows = () => screen.getAllByTestId(/^\{coupon_item_\d\}_coupon_name$/);

  it('is checked before it is used, and can be taken away again', async () => {
    const open = await render();
    await screen.findByTestId('{coupon_item_0}');
    expect(rows()).toHaveLength(3);
    await press('{coupon_item_1}');
    await press('coupon_confirm_redeem');
    await waitFor(() => expect(chosen).toHaveBeenCalledTimes(1));
    const [used] = chosen.mock.calls[0] as [CouponRecord];
    expect(used.couponName).toBe('5 dollars off at Harbour Coffee');
    expect(await sandbox.requests('checkApplyCouponForUser')).toHaveLength(1);
    await isGone('coupon_confirm_redeem');

    await open();
    expect(rows()[0]).toHaveTextContent(String(used.couponName));
    await press('{coupon_item_0}');
    await press('coupon_confirm_redeem');
    await isGone('coupon_confirm_redeem');
    expect(chosen).toHaveBeenLastCalledWith(undefined);
    expect(await sandbox.requests('checkApplyCouponForUser')).toHaveLength(1);
    expect(await sandbox.requests('getCouponByUserAndProduct')).toHaveLength(1);
  });

  it('that the server refuses leaves the drawer open, and says why', async () => {
    await render();
    await screen.findByTestId('{coupon_item_0}');
    await sandbox.change({
      operation: 'checkApplyCouponForUser',
      answer: { status: 0, statusCode: 'coupon_redeem_reach_limit' },
    });
    await press('{coupon_item_0}');
    await press('coupon_confirm_redeem');
    await screen.findByText('The coupon code is over the maximum redemption times.');
    expect(chosen).not.toHaveBeenCalled();
    act(() => PopupManager.instance?.hide());
    screen.getByTestId('{coupon_item_0}');
  });

  it('is not used once the drawer was closed during its check', async () => {
    await render();
    await screen.findByTestId('{coupon_item_0}');
    const check = await sandbox.hold({ operation: 'checkApplyCouponForUser' });
    await press('{coupon_item_0}');
    await press('coupon_confirm_redeem');
    await press('header_back_icon');
    await check.comes();
    expect(chosen).not.toHaveBeenCalled();
  });

  it('that was pressed together with the button is the one that is used', async () => {
    await render();
    await screen.findByTestId('{coupon_item_0}');
    await press('{coupon_item_0}');
    await press('{coupon_item_1}', 'coupon_confirm_redeem');
    await waitFor(() => expect(chosen).toHaveBeenCalledTimes(1));
    expect(chosen).toHaveBeenCalledWith(
      expect.objectContaining({ couponName: '5 dollars off at Harbour Coffee' }),
    );
  });

  it.each([
    ['its row', '{coupon_item_0}', 'coupon_confirm_redeem'],
    ['its code', 'apply_coupon'],
  ])('chosen by %s and used up while it is looked at is taken off the payment', async (...by) => {
    const open = await render();
    await screen.findByTestId('{coupon_item_0}');
    fireEvent.changeText(screen.getByTestId('enter_coupon_text_input'), 'SAVE10010');
    for (const button of by.slice(1)) await press(button);
    await isGone('coupon_confirm_redeem');
    await open();
    await sandbox.change({ operation: 'getCouponByUserAndProduct', answer: { result: [] } });
    act(() => changed('getCardList'));
    await isGone('{coupon_item_0}');
    await press('coupon_confirm_redeem');
    expect(chosen).toHaveBeenLastCalledWith(undefined);
  });

  it('is found by its code; a wrong one is told at the field', async () => {
    await render();
    const type = (code: string) =>
      fireEvent.changeText(screen.getByTestId('enter_coupon_text_input'), code);
    const invalid = 'The coupon code is invalid. Please try again with another one.';
    type('NOTHING');
    await press('apply_coupon');
    await screen.findByText(invalid);

    const result = { idCoupon: null, couponCode: '' };
    await sandbox.change({ operation: 'getCouponInMerchantByCouponCode', answer: { result } });
    type('EMPTY');
    expect(screen.queryByText(invalid)).toBeNull();
    await press('apply_coupon');
    await screen.findByText(invalid);

    await sandbox.change({ operation: 'getCouponInMerchantByCouponCode', status: 500 });
    type('SAVE10010');
    await press('apply_coupon');
    await waitFor(() => expect(screen.getByTestId('popup_confirm')).toBeTruthy());
    await press('popup_confirm');

    await press('apply_coupon');
    await waitFor(() => expect(chosen).toHaveBeenCalledTimes(1));
    expect(chosen.mock.calls[0]).toMatchObject([{ couponCode: 'SAVE10010' }]);
  });
});

describe('gift cards', () => {
  const render = () =>
    renderOwner<GiftCardSelection>({}, ({ value, ...shown }) => (
      <GiftCardDrawer
        {...shown}
        selectedGiftCards={value}
        totalAmount={20}
        merchantId={harbourCoffee}
      />
    ));

  it('are taken until the amount is paid, and given all at once', async () => {
    await render();
    await screen.findByTestId('gift_card_item_1');
    await press('gift_card_item_0');
    await press('gift_card_item_1');
    screen.getByText('Unable to select more items.');
    await press('gift_card_confirm');
    expect(chosen).toHaveBeenCalledWith({ 100100: expect.objectContaining({ cert_value: 25 }) });
    await isGone('gift_card_confirm');
  });

  it('that are taken off together with a press on the button stay off', async () => {
    await render();
    await screen.findByTestId('gift_card_item_0');
    await press('gift_card_item_0');
    await press('gift_card_item_0', 'gift_card_confirm');
    expect(chosen).toHaveBeenCalledWith({});
  });

  it('that are spent while they are looked at are taken off the payment', async () => {
    const open = await render();
    await screen.findByTestId('gift_card_item_0');
    await press('gift_card_item_0');
    await press('gift_card_confirm');
    await isGone('gift_card_confirm');
    await open();
    await sandbox.changeMember({
      email: 'ann@example.com',
      redeemAtTill: { code: 'GC-100100-4711', amount: 25 },
    });
    act(() => changed('getCardList'));
    await isGone('gift_card_item_1');
    await press('gift_card_confirm');
    expect(chosen).toHaveBeenLastCalledWith({});
  });

  it('show what is left on them once they are looked at, also where that couldn’t be had before', async () => {
    const open = await render();
    await screen.findByText('BSD 25.00');
    await press('gift_card_confirm');
    await isGone('gift_card_confirm');
    await sandbox.changeMember({
      email: 'ann@example.com',
      redeemAtTill: { code: 'GC-100100-4711', amount: 10 },
    });
    const list = await sandbox.hold({ operation: 'getGiftPlimByUserAndMerchantId', status: 500 });
    act(() => changed('getCardList'));
    await list.comes();
    await open();
    await screen.findByText('BSD 15.00');
  });
});

describe('points', () => {
  const render = (given: Partial<Parameters<typeof PointRedemptionDrawer>[0]>) =>
    renderOwner(0, ({ value, ...shown }) => (
      <PointRedemptionDrawer
        {...shown}
        initValue={value}
        exchangeRate={0.01}
        pointBalance={1250}
        totalAmount={12.34}
        {...given}
      />
    ));
  const field = () => screen.getByTestId('point_redemption_drawer_point_input');

  it('are offered for the whole amount, up to their limit', async () => {
    await render({ maximumPoints: 500 });
    expect(field().props.value).toBe('1,234');
    screen.getByText('1,250 points');
    screen.getByText('Use up to 500 points for this order.');
    await press('point_redemption_drawer_confirm_redeem');
    expect(chosen).not.toHaveBeenCalled();

    fireEvent.changeText(field(), '500');
    screen.getByText('BSD 5.00');
    fireEvent(field(), 'submitEditing');
    expect(chosen).toHaveBeenCalledWith(500);
  });

  it('count at once, and are grouped when the field is left, where their middle is corrected', async () => {
    await render({});
    fireEvent.changeText(field(), '1,34');
    expect(field().props.value).toBe('1,34');
    screen.getByText('BSD 1.34');
    fireEvent(field(), 'blur');
    expect(field().props.value).toBe('134');
  });

  it('are not given away where they are worth nothing', async () => {
    await render({ exchangeRate: 0 });
    fireEvent.changeText(field(), '40');
    fireEvent(field(), 'submitEditing');
    expect(chosen).not.toHaveBeenCalled();
  });
});
