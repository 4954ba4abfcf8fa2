import type { ViewStyle } from 'react-native';
import { SkeletonPlaceholder } from './SkeletonPlaceholder';

type Block = Pick<
  ViewStyle,
  'height' | 'width' | 'borderRadius' | 'alignSelf' | 'marginTop' | 'marginBottom'
>;

type SchemaSkeletonProps = {
  /** From top to bottom. One without a width takes all there is. */
  items: readonly Block[];
  speed?: number;
};

/** What is being loaded, told by the sizes of its blocks. */
export const SchemaSkeleton = ({ items, speed }: SchemaSkeletonProps) => (
  <SkeletonPlaceholder speed={speed}>
    {items.map((block, index) => (
      <SkeletonPlaceholder.Item key={index} {...block} />
    ))}
  </SkeletonPlaceholder>
);
