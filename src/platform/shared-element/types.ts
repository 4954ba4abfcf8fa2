import type { ViewProps } from 'react-native';

/** What flies over to the element of the same tag when the next screen opens, where the system can. */
export type SharedElementProps = ViewProps & { tag: string };
