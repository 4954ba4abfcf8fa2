import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { scaled, scaledSize, translate as common } from '@/core';
import {
  getConfigurableColor,
  headerHeight,
  IconButton,
  LightTheme,
  Row,
  useInsets,
  WholeScreen,
  withIconResizeHOC,
} from '@/common-ui';
import { translate } from '../texts';

type GroupDetailMenuProps = { onAddConnection: () => void; onDeleteGroup: () => void };

/** The button of a group's header, with the menu that opens below it. */
export function GroupDetailMenu({ onAddConnection, onDeleteGroup }: GroupDetailMenuProps) {
  const { top } = useInsets();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const choices = [
    {
      icon: icons.addUser,
      title: translate('myConnection.addConnectionToGroup'),
      run: onAddConnection,
    },
    {
      icon: icons.trashCartProductItem,
      title: translate('myConnection.deleteGroup'),
      run: onDeleteGroup,
    },
  ];
  return (
    <>
      <IconButton
        accessibilityLabel={translate('myConnection.groupOptions')}
        aria-expanded={isOpen}
        icon={() =>
          withIconResizeHOC(icons.ellipsis, { s: 24, color: getConfigurableColor(LightTheme) })
        }
        onPress={() => setOpen(true)}
        testID="ConnectionGroupDetail_menu"
      />
      {isOpen && (
        <WholeScreen label={translate('myConnection.groupOptions')} onClose={close}>
          <Pressable
            role="button"
            aria-label={common('close')}
            onPress={close}
            style={StyleSheet.absoluteFill}
          />
          <View role="menu" style={[styles.menu, { top: top + headerHeight }]}>
            {choices.map(({ icon, title, run }) => (
              <Row
                key={title}
                role="menuitem"
                leading={withIconResizeHOC(icon, { s: 24 })}
                title={title}
                onPress={() => {
                  close();
                  run();
                }}
                style={styles.choice}
              />
            ))}
          </View>
        </WholeScreen>
      )}
    </>
  );
}

const { colors, components, radius, shadows, sizes, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    right: scaled(sizes.horizontalPadding),
    minWidth: scaledSize.scale(268),
    padding: scaled(space[3]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.white,
    ...shadows[5],
  },
  choice: { minHeight: 44, gap: scaled(space[3]) },
});
