import { StyleSheet } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Divider, LightTheme, Mark, Row, SkeletonPlaceholder } from '@/common-ui';
import { isBusiness, nameOf, type Person } from './person';
import { PersonPicture } from './PersonPicture';

type PersonRowProps = {
  person: Person;
  /** Whether somebody who can be chosen is. */
  isChosen?: boolean;
  onPress: () => void;
  testID?: string;
};

/** A person or a business, wherever the member looks for one. */
export const PersonRow = ({ person, isChosen, ...rest }: PersonRowProps) => (
  <Row
    {...rest}
    {...(isChosen !== undefined && { role: 'checkbox', 'aria-checked': isChosen })}
    leading={<PersonPicture person={person} side={64} badgeSide={24} />}
    title={nameOf(person)}
    titleVariant="bodyLargeBold"
    subTitle={isBusiness(person) ? (person.cityName ?? '') : ''}
    trailing={isChosen && <Mark isOn isRound />}
    style={styles.row}
  />
);

export const PersonToCome = () => (
  <SkeletonPlaceholder style={styles.row}>
    <SkeletonPlaceholder.Item width={side} height={side} borderRadius={side} />
    <SkeletonPlaceholder.Item height={scaled(18)} borderRadius={scaled(4)} style={styles.toCome} />
  </SkeletonPlaceholder>
);

/** Between two rows, from the names on. */
export const PersonLine = () => <Divider style={styles.line} />;

const { sizes, space } = LightTheme;
const side = scaledSize.scale(64);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    minHeight: scaledSize.scale(80),
    paddingHorizontal: scaled(sizes.horizontalPadding),
  },
  toCome: { flex: 1 },
  line: { marginLeft: scaled(sizes.horizontalPadding + space[3]) + side },
});
