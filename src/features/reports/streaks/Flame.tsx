import { Image } from '@/ui/icons';

const burning = require('../../../../assets/pictures/flame.svg');
const grey = require('../../../../assets/pictures/flame-grey.svg');

/** Grey once the streak has gone out. */
export const Flame = ({ height, isLit }: { height: number; isLit: boolean }) => (
  // The pictures are square and empty at both sides.
  <Image source={isLit ? burning : grey} contentFit="cover" style={{ width: height * 0.6, height }} />
);
