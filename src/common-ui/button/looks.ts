import { StyleSheet, type ViewStyle } from 'react-native';
import { LightTheme } from '../theme';
import { laidOver } from '../theme/alpha';

const { button, palette, white, white60 } = LightTheme.colors;

export type ButtonType = keyof typeof button;

type State = { fill: ViewStyle; label: string };
type Look = { resting: State; pressed: State };

function state(fill: string, label: string, border?: string): State {
  const style = { backgroundColor: fill, ...(border && { borderWidth: 1, borderColor: border }) };
  return { fill: StyleSheet.create({ style }).style, label };
}

/** A fill darkens while it's pressed, by the shade that its pressed colours end in. */
function filled(type: ButtonType): Look {
  const { backgroundColor, pressed } = button[type];
  const shade = pressed.colors[pressed.colors.length - 1] ?? backgroundColor;
  return {
    resting: state(backgroundColor, white),
    pressed: state(laidOver(shade, backgroundColor), white),
  };
}

/** Without a fill to darken, the outline and the label fade. */
function hollow(type: ButtonType, [ink, faded]: [string, string], hasBorder = true): Look {
  const drawnIn = (color: string) =>
    state(button[type].backgroundColor, color, hasBorder ? color : undefined);
  return { resting: drawnIn(ink), pressed: drawnIn(faded) };
}

export const looks: Record<ButtonType, Look> = {
  primary: filled('primary'),
  secondary: hollow('secondary', [palette.primary, palette.pressed]),
  linked: hollow('linked', [palette.primary, palette.pressed], false),
  success: filled('success'),
  error: filled('error'),
  warning: filled('warning'),
  outline: hollow('outline', [white, white60]),
};
