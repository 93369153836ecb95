import type { BustEvent, ExpenseCategory, SessionKind } from '@/domain/session/types';
import { t } from '@/i18n';
import {
  CoffeeIcon,
  CrosshairIcon,
  MoneyIcon,
  type Picture,
  PokerChipIcon,
  SignOutIcon,
  ToteIcon,
  TrophyIcon,
  XIcon,
} from '@/ui/icons';
import { getIconForCategory } from './categoryIcons';

/** How an event of a session is told, on the player's own timeline and in the feeds of others. */
export interface EventLook {
  title: string;
  Icon: Picture;
  color: string;
  badgeType?: string;
}

const amber = '#f59e0b';
const red = '#c0392b';

export const bountyLook: EventLook = {
  title: 'Bounty',
  Icon: CrosshairIcon,
  color: amber,
  badgeType: 'BOUNTY',
};

export const getBreakLook = (): EventLook => ({
  title: t('SessionScreen.break'),
  Icon: CoffeeIcon,
  color: amber,
  badgeType: 'BREAK',
});

export const getBagLook = (day?: string | null): EventLook => ({
  title: day ? t('SessionScreen.baggedToDay', { day }) : t('SessionScreen.baggedToNextDay'),
  Icon: ToteIcon,
  color: amber,
  badgeType: 'BAG',
});

export const getCashoutLook = (): EventLook => ({
  title: t('SessionScreen.cashout'),
  Icon: SignOutIcon,
  color: red,
});

export function getBustLook({
  finishedPlace,
  amountCashed,
}: Pick<BustEvent, 'finishedPlace' | 'amountCashed'>): EventLook {
  if (finishedPlace === 1)
    return { title: '1st place', Icon: TrophyIcon, color: amber, badgeType: 'SHIPPED' };
  if (amountCashed && amountCashed > 0) {
    return { title: 'In the money', Icon: MoneyIcon, color: amber, badgeType: 'CASHED' };
  }
  return { title: 'Bust', Icon: XIcon, color: red, badgeType: 'BUSTED' };
}

/** "door_fee" is "Door Fee". */
const writeCategory = (category: string) =>
  category
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .split(/[\s_]+/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

interface ExpenseKind {
  category: ExpenseCategory | string;
  isBuyin: boolean;
  type: SessionKind;
}

export function getExpenseLook({ category, isBuyin, type }: ExpenseKind): EventLook {
  if (category !== 'rebuy') {
    return { title: writeCategory(category), Icon: getIconForCategory(category), color: '#52525b' };
  }
  const title = isBuyin ? 'Buyin' : type === 'Tournament' ? 'Re-entry' : 'Rebuy';
  return { title, Icon: PokerChipIcon, color: '#16a085' };
}
