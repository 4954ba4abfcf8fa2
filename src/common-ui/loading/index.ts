export { Loading, type LoadingProps } from './Loading';
export { SchemaSkeleton } from './SchemaSkeleton';
export { SkeletonPlaceholder } from './SkeletonPlaceholder';
