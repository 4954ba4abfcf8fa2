export { Loading } from './Loading';
export { SchemaSkeleton } from './SchemaSkeleton';
export { SkeletonPlaceholder } from './SkeletonPlaceholder';
