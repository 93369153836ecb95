import {
  AirplaneTiltIcon,
  BedIcon,
  DoorOpenIcon,
  FlowerLotusIcon,
  ForkKnifeIcon,
  HandCoinsIcon,
  type Picture,
  PokerChipIcon,
  ReceiptIcon,
} from '@/ui/icons';

const icons = new Map<string, Picture>([
  ['hotel', BedIcon],
  ['travel', AirplaneTiltIcon],
  ['food', ForkKnifeIcon],
  ['food & drinks', ForkKnifeIcon],
  ['drinks', ForkKnifeIcon],
  ['massage', FlowerLotusIcon],
  ['door fee', DoorOpenIcon],
  ['door_fee', DoorOpenIcon],
  ['tip', HandCoinsIcon],
  ['tips', HandCoinsIcon],
  ['addon', PokerChipIcon],
]);

/** The sign of what a player spent money on, by its stored or its shown name. */
export const getIconForCategory = (category: string): Picture =>
  icons.get(category.toLowerCase()) ?? ReceiptIcon;
