import { Party } from '@/domain/paying/Party';
import type { Biller } from './bill';
import { useTestIDs } from './testIDs';

/** Whom the member is about to pay. */
export function BillerBlock({ biller }: { biller: Biller }) {
  const idOf = useTestIDs();
  return (
    <Party
      image={biller.logo}
      name={biller.businessName}
      testIDs={{ image: idOf('merchantLogo'), name: idOf('merchantName') }}
    />
  );
}
