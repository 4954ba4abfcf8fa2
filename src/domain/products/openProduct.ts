import { convertToNumberSafely, NavigationService } from '@/core';
import type { Product } from './product';

declare module '@/core' {
  interface RouteParams {
    productDetailScreen: {
      id: number;
      /** The merchant who sells it. */
      fkUser: number;
      idPlimMerchant?: number;
      kzCode?: string;
      /** What a list told of it, to be shown until the server has told the rest. */
      known?: Product;
    };
  }
}

/** Opens a product's page, for members and guests. One without an id has none. */
export function openProduct(known: Product) {
  const { idProducts, fkUser, idPlimMerchant, kzCode } = known;
  if (!idProducts) return;
  NavigationService.navigateWithoutAuthentication('productDetailScreen', {
    id: convertToNumberSafely(idProducts),
    fkUser: convertToNumberSafely(fkUser),
    idPlimMerchant: idPlimMerchant == null ? undefined : convertToNumberSafely(idPlimMerchant),
    kzCode: kzCode ?? undefined,
    known,
  });
}
