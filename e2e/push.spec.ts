import {
  ann,
  atRest,
  device,
  enter,
  expect,
  expectTrueResult,
  signedIn,
  signInButton,
  signOut,
  tab,
  test,
} from './journey';

const query = 'mutation M($input: I) { generatePaymentCode(input: $input) { result { code } } }';
const input = { cardToken: 'card-1001-0', cashFlow: 'PAY', pin: '1234' };

test('what a cashier takes by a payment code is told to the member’s phone', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  const ownRequest = async () =>
    (await sandbox.requests()).find(({ headers }) => headers.token && headers['device-token']);
  await expect.poll(ownRequest).toBeTruthy();
  const token = String((await ownRequest())!.headers.token);
  const asked = await page.request.post('/graphql', {
    data: { query, variables: { input } },
    headers: { token },
  });
  const { code } = (await asked.json()).data.generatePaymentCode.result;
  await sandbox.member(ann, { payAtTill: { amount: 12.5, code } });

  const notification = () =>
    page.evaluate(() => JSON.parse(sessionStorage['simulated-device'] ?? '{}').notification);
  await expect.poll(notification).toMatchObject({
    body: 'You paid BSD 12.50 at Harbour Coffee.',
    data: { pushType: '29', moneySpent: '12.5', senderName: 'Harbour Coffee' },
  });
  await device(page, 'pressNotification');
  await expectTrueResult(page, sandbox);
});

for (const [who, isShown] of [
  [ann, true],
  ['ben@example.com', false],
] as const)
  test(`a message to Ann that is pressed after her sign-out is shown to ${who}: ${isShown}`, async ({
    page,
  }) => {
    await signedIn(page);
    await signOut(page);
    await signInButton(page).waitFor();
    const data = { pushType: '29', moneySpent: '12.5', senderName: 'Harbour Coffee' };
    await device(page, 'push', { data });
    await device(page, 'pressNotification');
    await enter(page, who);
    await signInButton(page).click();
    const paid = page.getByText('Successful Payment');
    if (isShown) await expect(paid).toBeVisible();
    else await expect(tab(page, 'home')).toBeVisible();
    expect(await paid.isVisible()).toBe(isShown);
  });

test('a message that has come for Ann shows Ben nothing', async ({ page }) => {
  await signedIn(page);
  const data = { pushType: '29', moneySpent: '12.5', senderName: 'Harbour Coffee' };
  await device(page, 'push', { data });
  await signOut(page);
  await signInButton(page).waitFor();
  await device(page, 'signIn', 'ben@example.com');
  await tab(page, 'home').waitFor();
  await device(page, 'pressNotification');
  await atRest(page);
  await expect(page.getByText('Successful Payment')).toBeHidden();
  await device(page, 'push', { data });
  await device(page, 'pressNotification');
  await expect(page.getByText('Successful Payment')).toBeVisible();
});

test('a message leads where it should, and waits while a PIN is asked for', async ({ page }) => {
  await signedIn(page);
  const press = async (data: object) => {
    await device(page, 'push', { data });
    await device(page, 'pressNotification');
  };
  const centre = page.getByPlaceholder('Search notifications');
  await press({ pushType: '67' });
  await expect(centre).toBeVisible();

  await device(page, 'handOver', 'paymentQRCode', { pin: '1234' });
  await device(page, 'open', 'paymentQRCode');
  await page.getByTestId('payment_card_item_2').click();
  await page.getByTestId('pin_drawer').waitFor();
  await press({ pushType: '30' });
  const giftCards = page.getByText('Redemption History');
  await expect(page.getByTestId('pin_drawer')).toBeVisible();
  await expect(giftCards).toBeHidden();
  await page.getByTestId('pin_drawer_close_button').click();
  await expect(giftCards).toBeVisible();
});
