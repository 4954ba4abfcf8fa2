import type { Page } from '@playwright/test';
import {
  at,
  device,
  doubleTap,
  enterPin,
  expect,
  expectTrueResult,
  pressOk,
  type Sandbox,
  signedIn,
  simulate,
  tab,
  test,
} from './journey';

const ben = 'ben@example.com';
const press = (page: Page, id: string) => at(page, `${id}_button`).click();

/** A card with a mark in each corner: what is cut to the frame has to hold them all. */
const card = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="856" height="540">
    <rect width="856" height="540" fill="#dfeaf6"/>
    <path fill="#ff0000" d="M0 0h60v60H0zM796 0h60v60h-60zM0 480h60v60H0zM796 480h60v60h-60z"/>
  </svg>`,
)}`;

/** How many of the four quarters of the shown picture hold a mark. */
const cornersShown = (page: Page) =>
  at(page, 'kyc_picture').evaluate(async (box) => {
    const picture = new Image();
    picture.src = box.querySelector('img')!.src;
    await picture.decode();
    const { width, height } = picture;
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    const context = canvas.getContext('2d')!;
    context.drawImage(picture, 0, 0);
    const quarters = [0, 1, 2, 3].map(
      (index) =>
        context.getImageData(
          (index % 2) * (width >> 1),
          (index >> 1) * (height >> 1),
          width >> 1,
          height >> 1,
        ).data,
    );
    const isRed = (pixels: Uint8ClampedArray) =>
      pixels.some((red, at) => at % 4 === 0 && red > 200 && pixels[at + 1]! < 80);
    return quarters.filter(isRed).length;
  });

async function photograph(page: Page) {
  await press(page, 'kyc_capture');
  await expect.poll(() => cornersShown(page)).toBe(4);
}

async function tellName(page: Page) {
  await at(page, 'kyc_firstName').fill('Ben');
  await at(page, 'kyc_lastName').fill('Knowles');
  await page.getByPlaceholder('Enter your Phone Number').fill('2425551003');
  await at(page, 'kyc_email').fill(ben);
  await at(page, 'kyc_birthday_press').click();
  await at(page, 'kyc_birthday_picker_drawer_done_button').click();
}

async function pay(page: Page, amount: string) {
  await device(page, 'open', 'paymentAtStoreEnterAmountScreen', { storeId: 2001 });
  await at(page, 'enter_amount_screen_text_input_amount').fill(amount);
  await at(page, 'footer_next_button').click();
  await at(page, 'payment_confirm_you_will_pay_button_payment_confirm_button').click();
  await enterPin(page);
}

const isPending = (page: Page) =>
  expect(at(page, 'more-screen_kyc_badge')).toHaveText('KYC Pending');

test('a new member photographs a document, is accepted, and pays above the old limit', async ({
  page,
  sandbox,
}) => {
  await simulate(page, { camera: { picture: card } });
  await signedIn(page, ben);
  await tab(page, 'more').click();
  await at(page, 'more-screen_kyc_card').click();
  await press(page, 'KYCBenefitsScreen_submit_button');
  await page.getByText("Driver's License").click();
  await press(page, 'kyc_scan');
  await photograph(page);
  await press(page, 'kyc_go_on');
  await photograph(page);
  // The phone's way back leads through both pictures, and keeps them.
  await page.goBack();
  await expect(at(page, 'kyc_go_on_button')).toHaveText('Scan the Back');
  await press(page, 'kyc_go_on');
  await page.goBack();
  await expect(at(page, 'kyc_go_on_button')).toHaveText('Finish');
  // What takes this screen's place has a button under the same finger.
  await doubleTap(at(page, 'kyc_go_on_button'));
  await expect(at(page, 'kyc_firstName')).toBeVisible();
  await expect(page.getByText('Please enter First Name.')).toBeHidden();
  await tellName(page);
  await press(page, 'kyc_submit');
  await pressOk(page);
  await press(page, 'kyc_go_home');
  await tab(page, 'more').click();
  await isPending(page);

  await sandbox.member(ben, { judgeIdentity: 'APPROVED_VERIFIED' });
  await expect(at(page, 'more-screen_kyc_badge')).toHaveText('KYC Verified');
  await pay(page, '350');
  await expectTrueResult(page, sandbox);
});

const withVendor = (sandbox: Sandbox) =>
  sandbox.change({
    operation: 'getKycIdentificationMethod',
    answer: { result: { method: 'EXTERNAL', providerCode: 'KYC001' } },
    times: 'every',
  });

async function startVendor(page: Page) {
  // The member's island comes by itself, after the country.
  await page.getByText('New Providence').waitFor();
  await at(page, 'kyc_city').fill('Nassau');
  await at(page, 'kyc_streetAddress').fill('12 Bay Street');
  await at(page, 'kyc_zipCode').fill('N-100');
  await press(page, 'kyc_submit');
  await press(page, 'kyc_start_vendor');
}

test('a new member is turned down at the outside vendor, and tries again', async ({
  page,
  sandbox,
}) => {
  await withVendor(sandbox);
  await signedIn(page, ben);
  const vendor = page.frameLocator('iframe[title="Identity vendor"]');
  await tab(page, 'more').click();
  await at(page, 'more-screen_kyc_card').click();
  await press(page, 'KYCBenefitsScreen_submit_button');
  await startVendor(page);
  // Closed half-way, the same session goes on.
  await vendor.getByText('Close').click();
  await press(page, 'kyc_start_vendor');
  await vendor.getByText('Close').waitFor();
  await page.goBack();
  await press(page, 'kyc_start_vendor');
  await vendor.getByText('My documents are in order').click();
  await press(page, 'kyc_go_home');
  await tab(page, 'more').click();
  await isPending(page);

  await sandbox.member(ben, { judgeIdentity: 'REJECTED' });
  await expect(at(page, 'more-screen_kyc_badge')).toHaveText('KYC Failed');
  await at(page, 'more-screen_kyc_card').click();
  await startVendor(page);
  await vendor.getByText('My documents are in order').click();
  await expect(page.getByText(/^We're reviewing your documents/)).toBeVisible();
});

test('the vendor’s page goes with the session, and the member hears that nothing was received', async ({
  page,
  sandbox,
}) => {
  await withVendor(sandbox);
  await signedIn(page, ben);
  await device(page, 'open', 'kycGeneralInfoScreen');
  await startVendor(page);
  const vendor = page.locator('iframe[title="Identity vendor"]');
  await vendor.waitFor();
  await device(page, 'push', { data: { pushType: '35' } });
  await pressOk(page);
  await expect(page.getByText(/^Your session ended before we received/)).toBeVisible();
  await expect(vendor).toBeHidden();
});

test('a refused camera can be allowed later, and a picture can be chosen in its place', async ({
  page,
}) => {
  await simulate(page, { camera: { picture: card }, permissions: { camera: 'blocked' } });
  await signedIn(page, ben);
  await device(page, 'open', 'documentInstructionStep');
  await press(page, 'kyc_scan');
  await expect(page.getByText('Please grant permission to access the camera')).toBeVisible();

  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    press(page, 'kyc_choose'),
  ]);
  const buffer = Buffer.from(decodeURIComponent(card.split(',')[1]!));
  await chooser.setFiles({ name: 'card.svg', mimeType: 'image/svg+xml', buffer });
  await expect.poll(() => cornersShown(page)).toBe(4);

  await press(page, 'kyc_capture_again');
  await device(page, 'setAppState', 'background');
  await simulate(page, { permissions: { camera: 'granted' } });
  await device(page, 'setAppState', 'active');
  await photograph(page);
});
