export { isVideo } from './isVideo';
export { Pages } from './Pages';
export { PictureViewer } from './PictureViewer';
export { VideoViewer } from './VideoViewer';
