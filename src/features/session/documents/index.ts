export { Keywords } from './Keywords';
export { ScannedDocumentsSection } from './ScannedDocumentsSection';
