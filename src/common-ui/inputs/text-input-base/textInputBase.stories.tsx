import { Box } from '../../box';
import { withIconResizeHOC } from '../../icon/withIconResizeHOC';
import { LightTheme } from '../../theme';
import { fieldControls, live } from '../LiveField';
import { playable } from '../../helpers/playable';
import { TextInputBase, typing, type TextInputBaseProps } from '.';

export default { title: 'Inputs/TextInputBase' };

const Dropdown = playable(TextInputBase.Dropdown, {
  controls: {
    label: '',
    placeholder: '',
    editable: false,
    ...fieldControls,
  },
});

const Field = playable(live(TextInputBase), {
  controls: {
    placeholder: '',
    ...fieldControls,
    variants: ['outline', 'filled', 'rounded', 'underlined', 'unstyled'],
    size: ['md', 'sm', 'lg'],
    clearButtonMode: ['while-editing', 'always', 'unless-editing', 'never'],
  },
});
const Prefix = playable(live(TextInputBase.Prefix), {
  controls: {
    prefixText: '',
    placeholder: '',
    ...fieldControls,
  },
});
const SubFix = playable(live(TextInputBase.SubFix), {
  controls: {
    suffixText: '',
    placeholder: '',
    ...fieldControls,
  },
});
const WithLeftIcon = live(TextInputBase.WithLeftIcon);
const WithLabel = playable(live(TextInputBase.WithLabel), {
  controls: {
    label: '',
    placeholder: '',
    isShowOptional: false,
    isCount: false,
    ...fieldControls,
  },
});
const column = { gap: 16 };
const long = 'The Commonwealth of the Bahamas with its seven hundred islands and all of their cays';

const sample = (variants: TextInputBaseProps['variants']) => (
  <Field
    variants={variants}
    placeholder="Placeholder"
    placeholderTextColor={LightTheme.colors.grayscale12}
    status="Active"
    value="Value"
  />
);
export const Filled = () => sample('filled');
export const Outline = () => sample('outline');
export const Rounded = () => sample('rounded');
export const Underlined = () => sample('underlined');
export const Unstyled = () => sample('unstyled');

export const States = () => (
  <Box {...column}>
    <Field {...typing.email} placeholder="Empty" />
    <Field value="Filled" />
    <Field value="Focused" status="Active" />
    <Field value="ann@example" status="Error" messageError="Email is in an invalid format." />
    <Field value="Accepted" status="Success" messageSuccess="This code is valid." />
    <Field value="Disabled" status="Disabled" />
    <Field value="Read only" status="Readonly" />
    <Field value={long} />
    <Field
      value="All messages"
      status="Error"
      messageError="Says what is wrong and what to do, on as many lines as it takes to say so."
      messageSuccess="Says what is right."
      messageDescription="Says what the field is for."
      messageDescriptionContentStyle={{ alignItems: 'flex-end' }}
      messageDescriptionTextStyle={{ color: LightTheme.colors.primary }}
    />
  </Box>
);

export const Forms = () => (
  <Box {...column}>
    <Prefix prefixText="BSD" value="20" />
    <SubFix suffixText="points" placeholder="0" />
    <WithLeftIcon
      variants="rounded"
      placeholder="Search"
      iconLeft={({ size, color }) =>
        withIconResizeHOC(LightTheme.components.icons.searchBar, { s: size, color })
      }
    />
    <WithLabel label="Group name" isCount maxLength={50} isShowMoreInfoIcon placeholder="Family" />
    <WithLabel
      label="Message"
      isShowOptional
      multiline
      style={{ height: 96, paddingVertical: 12 }}
    />
    <Dropdown label="Country" placeholder="Select your country" />
    <Dropdown label="Country" value={long} />
    <Dropdown value="Locked" editable />
    <Dropdown
      label="Island"
      placeholder="Select your island"
      status="Error"
      messageError="Please select your island."
    />
  </Box>
);

export const Sizes = () => (
  <Box {...column}>
    {(['sm', 'md', 'lg'] as const).map((size) => (
      <Field key={size} size={size} value={size} />
    ))}
  </Box>
);
