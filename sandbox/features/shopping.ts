import { answerAnyone, type Input } from '../operations';
import { contentPage, holds, pageOf } from '../pages';
import { pictureAddress } from '../pictures';
import { miles } from '../world/distance';
import { type Merchant, merchants } from '../world/merchants';
import { productsOf } from '../world/products';
import { storeInfo } from '../world/stores';

const categories = [...new Set(merchants.map(({ category }) => category))];
/** What merchants are narrowed by; an id is something else. */
const typeOf = (category: string) => 101 + categories.indexOf(category);

/** Without a place, as far as they are from the middle of Nassau. */
function distanceOf(merchant: Merchant, { latitude, longitude }: Input) {
  if (!latitude || !longitude) return merchant.miles;
  return miles({ latitude: Number(latitude), longitude: Number(longitude) }, merchant);
}

type Goods = ReturnType<typeof productsOf>[number];
const rankBy: Record<string, (goods: Goods) => number> = {
  PRICE: ({ discountPrice }) => discountPrice,
  DATE_CREATED: ({ idProducts }) => idProducts,
  DISCOUNT: ({ discount }) => discount,
};

answerAnyone({
  getCategories: () =>
    categories.map((businessCategoryName, index) => ({
      id: index + 1,
      type: typeOf(businessCategoryName),
      businessCategoryName,
      order: index,
    })),
  getStoreNearBy({ input, world }) {
    const wanted = Number(input.categoryId ?? -1);
    const near = merchants
      .filter(({ name }) => holds(name, input.keyword))
      .filter(({ category }) => wanted === -1 || typeOf(category) === wanted)
      .map((merchant) => ({
        ...storeInfo(world, merchant),
        distanceUser: distanceOf(merchant, input),
        kzImg: pictureAddress(world, merchant.name, 'shop'),
        nameCategory: merchant.category,
        address: merchant.city,
      }));
    return pageOf(
      near.sort((one, other) => one.distanceUser - other.distanceUser),
      input,
    );
  },
  loadShoppingTabs({ input, world }) {
    const rank = rankBy[String(input.sortField)] ?? (() => 0);
    const direction = input.sortDirection === 'ASC' ? 1 : -1;
    const found = productsOf(world)
      .filter(({ title }) => holds(title, input.q))
      .sort((one, other) => direction * (rank(one) - rank(other)));
    return contentPage(found, { pageIndex: input.page, pageSize: input.perPage });
  },
});
