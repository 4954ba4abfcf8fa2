import { convertToNumberSafely } from '@/core';
import type { StoreInfo } from '@/domain/merchants/storeSlice';

/** As lists and links give it. */
type Figure = string | number | boolean | null;

/** What is known of a store before its page has asked for it: any record of the merchant will do. */
export type KnownStore = {
  /** The merchant. */
  readonly fkUser?: Figure;
  readonly idPlims?: Figure;
  readonly kzCode?: Figure;
  readonly latitude?: Figure;
  readonly longitude?: Figure;
  readonly address?: string | null;
  readonly phone?: Figure;
  readonly plimName?: string | null;
  readonly kzImg?: string | null;
  readonly cityName?: string | null;
  readonly starRank?: Figure;
  readonly storeDiscount?: Figure;
  readonly cashbackMax?: Figure;
  /** Whose content groups the store shows. */
  readonly idZoneG?: Figure;
};

/** Nothing where it isn't known: no store, zone or place has the number 0. */
const numberIn = (figure: Figure | undefined) => convertToNumberSafely(figure) || undefined;

/** Nor has any of them a number below it. */
const idIn = (figure: Figure | undefined) => Math.max(0, numberIn(figure) ?? 0) || undefined;

export const storeOf = (known: KnownStore): StoreInfo => ({
  fkUser: idIn(known.fkUser),
  idPlims: idIn(known.idPlims),
  latitude: numberIn(known.latitude),
  longitude: numberIn(known.longitude),
  storeDiscount: numberIn(known.storeDiscount),
  idZoneG: numberIn(known.idZoneG),
  phone: known.phone ? String(known.phone) : undefined,
  plimName: known.plimName,
  kzImg: known.kzImg,
  cityName: known.cityName,
  starRank: known.starRank,
  cashbackMax: numberIn(known.cashbackMax),
});
