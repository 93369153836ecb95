import {
  CoffeeIcon,
  CrosshairIcon,
  MoneyIcon,
  type Picture,
  SignOutIcon,
  ToteIcon,
  TrophyIcon,
  XIcon,
} from '@/ui/icons';

const amber = '#f59e0b';
const red = '#c0392b';

/** The kinds of events that a post can tell. */
export const badges = {
  BOUNTY: { Icon: CrosshairIcon, color: amber, text: 'Won a bounty' },
  BREAK: { Icon: CoffeeIcon, color: amber, text: 'On break' },
  BAG: { Icon: ToteIcon, color: amber, text: 'Bagged' },
  CASHED: { Icon: MoneyIcon, color: amber, text: 'In the money' },
  CASHOUT: { Icon: SignOutIcon, color: red, text: 'Cashout' },
  SHIPPED: { Icon: TrophyIcon, color: amber, text: 'Won a trophy' },
  BUSTED: { Icon: XIcon, color: red, text: 'Busted' },
} satisfies Record<string, { Icon: Picture; color: string; text: string }>;

export type BadgeType = keyof typeof badges;
