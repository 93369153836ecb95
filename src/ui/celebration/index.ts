export { FireworksProvider, useFireworks } from './FireworksProvider';
export { SuccessAnimation } from './SuccessAnimation';
