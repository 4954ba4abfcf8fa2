import { withIconResizeHOC } from '../../icon/withIconResizeHOC';
import { makeTestAttributes } from '../../helpers/testAttributes';
import { LightTheme } from '../../theme';
import { Touchable } from '../../touchable';
import { translate } from '../texts';

type ShowPasswordButtonProps = {
  /** Whether the password is hidden now. */
  secure: boolean;
  onPress: () => void;
  disabled?: boolean;
  color?: string;
  testID?: string;
  iconTestID?: string;
};

/** Stands at the right of a password field, for a member to see what is typed. */
export function ShowPasswordButton({
  secure,
  color,
  testID,
  iconTestID,
  ...rest
}: ShowPasswordButtonProps) {
  return (
    <Touchable
      reach={10}
      aria-label={translate(secure ? 'inputs.showPassword' : 'inputs.hidePassword')}
      {...rest}
      {...(testID && makeTestAttributes(testID))}
    >
      {withIconResizeHOC(
        secure ? icons.visibilityOff : icons.visibilityOn,
        { s: 24, color },
        false,
        iconTestID,
      )}
    </Touchable>
  );
}

const { icons } = LightTheme.components;
