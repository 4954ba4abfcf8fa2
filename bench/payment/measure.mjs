// What a member waits for in a whole payment, beside the same requests sent bare, when every answer takes
// 100 ms:
//   node bench/payment/measure.mjs
import { tsImport } from 'tsx/esm/api';
import { buildSite, openBrowser, pressAndWait } from '../openPage.mjs';
import { median, row } from '../row.cjs';

const rounds = 9;
const qrCode = 'HARBOURCOFFEE0001';
const asked = [
  'getPaymentCode',
  'getMerchantInfoByMerchantPaymentQRCode',
  'getWalletCards',
  'getMerchantQrCodePaymentForm',
  'getWalletSubsectionId',
  'getAllPointUser1',
  'getPointExchangeRate',
  'payWithMerchantQrCode',
];

/** From a typed code to the result, without the time that the member takes to type and read. */
async function payWithUs(page, address) {
  await page.goto(address);
  await page.getByTestId('shortcut-scan-qr').click();
  await page.getByTestId('scan_qrcode_enter_code_manual_button').click();
  await page.getByTestId('scan_qrcode_enter_code_manual_text_input').fill(qrCode);
  await page.waitForLoadState('networkidle');
  const found = await pressAndWait(
    page,
    'scan_qrcode_enter_code_manual_next_button',
    'enter_amount_screen',
  );
  await page.getByTestId('enter_amount_screen_text_input_amount').fill('1');
  const quoted = await pressAndWait(
    page,
    'footer_next_button',
    'payment_confirm_you_will_pay_total_value',
  );
  await page.getByTestId('payment_confirm_you_will_pay_button_payment_confirm_button').click();
  for (const digit of '123') await page.getByTestId(`pin_drawer_keyboard_numeric_${digit}`).click();
  const paid = await pressAndWait(page, 'pin_drawer_keyboard_numeric_4', 'payment_amount');
  // The result stays until it could be read. A page opened anew before that would tell of it once more.
  while (!(await page.getByTestId('bottom_tab_home').isVisible())) {
    await page.keyboard.press('Escape');
    await page.waitForTimeout(100);
  }
  return found + quoted + paid;
}

/* global performance */
/** Runs in the page: the same requests, side by side where one doesn't need another's answer. */
async function payBare([code, token]) {
  async function ask(operation, input, fields = '') {
    const query = `query Q($input: I) { ${operation}(input: $input) { statusCode result ${fields} } }`;
    const body = JSON.stringify({ query, variables: { input } });
    const answer = await fetch('/graphql', { method: 'POST', headers: { token }, body });
    return (await answer.json()).data[operation].result;
  }
  const from = performance.now();
  await ask('getPaymentCode', { paymentCode: code }, '{ fkUser }');
  const [, walletSubsectionId] = await Promise.all([
    ask('getMerchantQrCodePaymentForm', { qrCode: code, paymentAmount: 1 }, '{ grandTotal }'),
    ask('getWalletSubsectionId', { accountId: 'card-1001-0' }),
  ]);
  const payment = { amount: 1, qrCode: code, pin: '1234', walletSubsectionId };
  await ask('payWithMerchantQrCode', payment, '{ receipt { grandTotal } }');
  return performance.now() - from;
}

const { startSandbox } = await tsImport('../../sandbox/server.ts', import.meta.url);
const { address, stop } = await startSandbox({ site: await buildSite() });
const browser = await openBrowser();
const steer = async (path, body) =>
  (await fetch(`${address}/control${path}`, { method: 'POST', body: JSON.stringify(body) })).json();
try {
  const page = await browser.newPage({ viewport: { width: 428, height: 926 } });
  await page.goto(address);
  await page.getByRole('textbox', { name: 'Email' }).fill('ann@example.com');
  await page.getByRole('textbox', { name: 'Password' }).fill('Passw0rd!');
  await page.getByTestId('auth-sign-in-screen_button_sign_in_button').click();
  await page.getByTestId('bottom_tab_home').waitFor();
  const { loginInformation } = await steer('/session', { email: 'ann@example.com' });
  for (const operation of asked) await steer('', { operation, delayMs: 100, times: 1_000 });

  const times = { bare: [], ours: [] };
  // By turns, so that whatever else the machine does slows both. The first ones warm it up.
  for (let round = -2; round < rounds; round += 1) {
    const least = await page.evaluate(payBare, [qrCode, loginInformation.token]);
    const whole = await payWithUs(page, address);
    if (round < 0) continue;
    times.bare.push(least);
    times.ours.push(whole);
  }
  console.log(
    row('Paying, from the code to the result', median(times.bare), median(times.ours), 'ms'),
  );
} finally {
  await browser.close();
  await stop();
}
