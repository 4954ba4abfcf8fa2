export { ActionSheet, type ActionSheetProps } from './ActionSheet';
export { ActionSheetItem, type SheetAction } from './ActionSheetItem';
export { BottomSheetModal, useGetShortenActionSheetItem } from './BottomSheetModal';
export { withActionSheet } from './withActionSheet';
