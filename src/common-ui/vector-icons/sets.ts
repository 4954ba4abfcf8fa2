import { createElement, type ComponentType } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { later } from '../scene/later';

type GlyphProps = {
  name: string;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

type Loaded = Promise<{ default: unknown }>;
const set = (load: () => Loaded) =>
  later(load as () => Promise<{ default: ComponentType<GlyphProps> }>, ({ size }) =>
    createElement(View, { style: { width: size, height: size } }),
  );

const FontAwesome5 = set(() => import('@expo/vector-icons/FontAwesome5'));

/** The glyph sets. Each comes with a font of its own, fetched when a glyph of it is first drawn. */
export const VectorIcon = {
  AntDesign: set(() => import('@expo/vector-icons/AntDesign')),
  Entypo: set(() => import('@expo/vector-icons/Entypo')),
  EvilIcons: set(() => import('@expo/vector-icons/EvilIcons')),
  Feather: set(() => import('@expo/vector-icons/Feather')),
  FontAwesome: set(() => import('@expo/vector-icons/FontAwesome')),
  FontAwesome5,
  FontAwesome5Pro: FontAwesome5,
  Fontisto: set(() => import('@expo/vector-icons/Fontisto')),
  Foundation: set(() => import('@expo/vector-icons/Foundation')),
  Ionicons: set(() => import('@expo/vector-icons/Ionicons')),
  MaterialCommunityIcons: set(() => import('@expo/vector-icons/MaterialCommunityIcons')),
  MaterialIcons: set(() => import('@expo/vector-icons/MaterialIcons')),
  Octicons: set(() => import('@expo/vector-icons/Octicons')),
};

type Maps = {
  AntDesign: typeof import('@expo/vector-icons/AntDesign').default.glyphMap;
  Entypo: typeof import('@expo/vector-icons/Entypo').default.glyphMap;
  EvilIcons: typeof import('@expo/vector-icons/EvilIcons').default.glyphMap;
  Feather: typeof import('@expo/vector-icons/Feather').default.glyphMap;
  FontAwesome: typeof import('@expo/vector-icons/FontAwesome').default.glyphMap;
  FontAwesome5: Record<string, number>;
  FontAwesome5Pro: Record<string, number>;
  Fontisto: typeof import('@expo/vector-icons/Fontisto').default.glyphMap;
  Foundation: typeof import('@expo/vector-icons/Foundation').default.glyphMap;
  Ionicons: typeof import('@expo/vector-icons/Ionicons').default.glyphMap;
  MaterialCommunityIcons: typeof import('@expo/vector-icons/MaterialCommunityIcons').default.glyphMap;
  MaterialIcons: typeof import('@expo/vector-icons/MaterialIcons').default.glyphMap;
  Octicons: typeof import('@expo/vector-icons/Octicons').default.glyphMap;
};

/** A set with the name of a glyph in it. Without a set, the glyph is one of MaterialIcons. */
export type Glyph =
  | {
      [Set in keyof Maps]: { type: Set; name: Extract<keyof Maps[Set], string> };
    }[keyof Maps]
  | { type?: undefined; name: Extract<keyof Maps['MaterialIcons'], string> };

/** A glyph of the set that plain names are taken from. */
export type GlyphName = Extract<keyof Maps['MaterialCommunityIcons'], string>;
