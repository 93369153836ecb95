import type { ExpenseCategory, SessionKind } from '@/domain/session/types';
import { startCase } from '@/domain/text';
import { t } from '@/i18n';
import { type Picture, PokerChipIcon } from '@/ui/icons';
import { type BadgeType, badges } from './badges';
import { getIconForCategory } from './categoryIcons';

/** How an event of a session is told, on the player's own timeline and in the feeds of others. */
export interface EventLook {
  title: string;
  Icon: Picture;
  color: string;
  badgeType?: BadgeType;
}

function look(title: string, badgeType: BadgeType): EventLook {
  const { Icon, color } = badges[badgeType];
  return { title, Icon, color, badgeType };
}

export const bountyLook = look('Bounty', 'BOUNTY');
export const getBreakLook = () => look(t('SessionScreen.break'), 'BREAK');
export const getCashoutLook = () => look(t('SessionScreen.cashout'), 'CASHOUT');

export const getBagLook = (day?: string | null) =>
  look(day ? t('SessionScreen.baggedToDay', { day }) : t('SessionScreen.baggedToNextDay'), 'BAG');

interface Outcome {
  finishedPlace?: number | null;
  amountCashed?: number | null;
}

export function getBustLook({ finishedPlace, amountCashed }: Outcome) {
  if (finishedPlace === 1) return look('1st place', 'SHIPPED');
  if (amountCashed && amountCashed > 0) return look('In the money', 'CASHED');
  return look('Bust', 'BUSTED');
}

/** "door_fee" is "Door Fee". */
const writeCategory = (category: string) =>
  startCase(
    category
      .replace(/([a-z])([A-Z])/g, '$1 $2')
      .replace(/[\s_]+/g, ' ')
      .toLowerCase(),
  );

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
