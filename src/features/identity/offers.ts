export { dropPhotosOfLastRun, dropUnusedPhotos } from './submissionSlice';
