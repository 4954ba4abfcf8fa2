export { ErrorBoundary } from './ErrorBoundary';
export { OptimizedScene } from './OptimizedScene';
export { SeeMoreButton } from './SeeMoreButton';
export { SubmitButton } from './SubmitButton';
