/** The kinds of content that a tile leads to: its `linqoType`. A kind without a screen opens nothing. */
export const HomeContentTypeEnum = {
  GROUP_BUSINESS_PLIM: 0,
  GROUP_GIFT_PLIM: 1,
  GROUP_COUPON: 2,
  GROUP_PRODUCT: 3,
  GROUP_MEMBERSHIP_PLIM: 4,
  GROUP_EVENT: 5,
  GROUP_AUDIENCES: 6,
  GROUP_STORY_PLIM: 7,
  GROUP_WEEKLY_SPECIAL: 8,
  GROUP_SPECIAL: 9,
  GROUP_IMAGE_MIXER: 10,
  GROUP_URL: 11,
  GROUP_TICKET_PLIM: 13,
  GROUP_LINNQO_ZUB: 14,
  GROUP_TICKET: 15,
  /** Leads where its `subCategory` does. */
  GROUP_PROMOTION: 16,
  GROUP_VIDEO_PLIM: 100,
  GROUP_PHOTO_PLIM: 101,
} as const;
