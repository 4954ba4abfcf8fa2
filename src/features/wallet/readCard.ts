import { handOver, logger } from '@/core';
import { cardScanner, type ScannedCard } from '@/platform/card-scanner';

const verdict = (passes: boolean) => (passes ? 'PASS' : 'FAIL');

const informationOf = ({ owner, number, cvv, expiry, passes }: ScannedCard) => ({
  cardName: owner ?? '',
  cardNum: number ?? '',
  cvv: cvv ?? '',
  cardExpiry: expiry ? `${String(expiry.month).padStart(2, '0')}/${expiry.year}` : '',
  ocrFrontScreenCheck: verdict(passes.frontScreen),
  ocrFrontPhotocopyCheck: verdict(passes.frontPhotocopy),
  ocrBackScreenCheck: verdict(passes.backScreen),
  ocrBackPhotocopyCheck: verdict(passes.backPhotocopy),
});

const photo = (base64: string | undefined, side: string) =>
  base64
    ? { base64, contentType: 'img/jpeg', fileName: `${side}SideFullDocumentImage.jpg` }
    : undefined;

type Thresholds = {
  ocrRiskScreenThreshold?: number | null;
  ocrRiskPhotoThreshold?: number | null;
};

/**
 * Has the camera read a card for the form that is opened next: false when nothing was read, since the
 * platform wants it read. Only in a build that can't read cards the member types it.
 */
export async function readCard(thresholds: Thresholds): Promise<boolean> {
  if (!cardScanner.isAvailable()) return true;
  try {
    const card = await cardScanner.scan({
      screen: thresholds.ocrRiskScreenThreshold ?? 7,
      photocopy: thresholds.ocrRiskPhotoThreshold ?? 7,
    });
    if (!card) return false;
    handOver('creditCardInformationScreen', {
      initCardInformation: informationOf(card),
      frontSide: photo(card.frontImage, 'first'),
      backSide: photo(card.backImage, 'second'),
    });
    return true;
  } catch (error) {
    logger.error('Reading a card failed:', (error as Error).message);
    return false;
  }
}
