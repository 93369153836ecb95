export { FireworksProvider, useFireworks } from './FireworksProvider';
