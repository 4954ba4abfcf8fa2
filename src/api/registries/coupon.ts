import { money, numbers, query, texts, values } from '../registry';
import { wantedPage } from './records/lists';
import { shortLocale } from './records/locale';

export const CouponGQL = {
  LoadCouponList: query('getWalletCouponList', {
    input: 'WalletCouponListInput!',
    inputFields: { ...wantedPage, ...numbers('fkUser', 'filter'), keyword: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [
      {
        ...texts('couponName', 'merchantName', 'imageShow', 'description', 'offerDetail'),
        ...numbers('fkPlim', 'fkUser', 'couponType', 'percentOff', 'idCoupon'),
        ...money('voucherAmount'),
        ...values('expireDate', 'isInWallet'),
        locale: shortLocale,
        location: { latitude: 'value', longitude: 'value', optionLocation: 'text' },
      },
    ],
  }),
};
