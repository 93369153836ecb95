export { CardIcon } from './CardIcon';
