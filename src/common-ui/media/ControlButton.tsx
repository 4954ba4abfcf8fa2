import { scaled } from '@/core';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { AppVectorIcons, type Glyph } from '../vector-icons';

type ControlButtonProps = { label: string; glyph: Glyph; size?: number; onPress: () => void };

/** A white glyph on a video. */
export function ControlButton({ label, glyph, size = 24, onPress }: ControlButtonProps) {
  const side = scaled(size);
  return (
    <Touchable aria-label={label} onPress={onPress} reach={Math.max((44 - side) / 2, 0)}>
      <AppVectorIcons {...glyph} size={side} color={LightTheme.colors.white} />
    </Touchable>
  );
}
