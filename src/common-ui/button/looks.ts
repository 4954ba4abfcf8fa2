import { StyleSheet, type ViewStyle } from 'react-native';
import { LightTheme } from '../theme';
import { laidOver } from '../theme/alpha';

const { button, palette, white, white60 } = LightTheme.colors;

export type ButtonType = keyof typeof button;

type Look = {
  label: string;
  resting: ViewStyle;
  pressed: ViewStyle;
  /** Whether what stands in it fades while it's pressed: there is no fill to darken. */
  fades?: boolean;
};

/** A fill darkens while it's pressed, by the shade that its pressed colours end in. */
function filled(type: ButtonType): Look {
  const { backgroundColor, pressed } = button[type];
  const shade = pressed.colors[pressed.colors.length - 1] ?? backgroundColor;
  const fills = StyleSheet.create({
    resting: { backgroundColor },
    pressed: { backgroundColor: laidOver(shade, backgroundColor) },
  });
  return { label: white, ...fills };
}

function hollow(type: ButtonType, label: string, faded: string, borderWidth = 1): Look {
  const { backgroundColor } = button[type];
  const fills = StyleSheet.create({
    resting: { backgroundColor, borderWidth, borderColor: label },
    pressed: { backgroundColor, borderWidth, borderColor: faded },
  });
  return { label, ...fills, fades: true };
}

export const looks: Record<ButtonType, Look> = {
  primary: filled('primary'),
  secondary: hollow('secondary', palette.primary, palette.pressed),
  linked: hollow('linked', palette.primary, palette.pressed, 0),
  success: filled('success'),
  error: filled('error'),
  warning: filled('warning'),
  outline: hollow('outline', white, white60),
};
