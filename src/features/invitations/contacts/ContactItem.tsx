import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, Mark, Row, Text } from '@/common-ui';
import type { ContactRecord } from '@/platform/contacts';

type ContactItemProps = {
  contact: ContactRecord;
  /** Whether somebody who can be chosen is. */
  isSelected?: boolean;
  showsEmail?: boolean;
  onPress: () => void;
  testID: string;
};

const nameOf = ({ givenName, familyName }: ContactRecord) =>
  [givenName, familyName].filter(Boolean).join(' ').trim();

/** Somebody from the phone's contacts. */
export const ContactItem = ({
  contact,
  isSelected,
  showsEmail = false,
  onPress,
  testID,
}: ContactItemProps) => (
  <Row
    {...(isSelected !== undefined && { role: 'checkbox', 'aria-checked': isSelected })}
    title={nameOf(contact)}
    titleVariant="bodyLargeBold"
    titleTestID={`${testID}-fullName`}
    subTitle={contact.phoneNumbers[0]?.number.trim()}
    subTitleTestID={`${testID}-phoneNumber`}
    trailing={
      isSelected !== undefined && (
        <Mark
          isRound
          isOn={isSelected}
          testID={`${testID}-${isSelected ? 'selected' : 'unselected'}`}
        />
      )
    }
    onPress={onPress}
    style={styles.row}
    testID={testID}
  >
    {showsEmail && (
      <Text
        variants="body"
        color={colors.secondaryText}
        numberOfLines={1}
        testID={`${testID}-email`}
      >
        {contact.emailAddresses[0]?.email.trim()}
      </Text>
    )}
  </Row>
);

const { colors, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  row: {
    gap: scaled(space[3]),
    minHeight: scaled(56),
    paddingVertical: scaled(space[2]),
    paddingHorizontal: scaled(sizes.horizontalPadding),
  },
});
