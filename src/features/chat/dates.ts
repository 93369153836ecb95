import { countDays, type Day, getWeekOf, toDay } from '@/domain/schedule';
import { formatDate } from '@/domain/time';

const near = ['Today', 'Yesterday'];

/** Above the first message of a day: "Today", "Monday, March 4", and the year where it isn't this one. */
export function formatDayLabel(moment: Date | number, today: Day): string {
  const day = toDay(moment);
  const year = day.slice(0, 4) === today.slice(0, 4) ? '' : ', yyyy';
  return near[countDays(day, today)] ?? formatDate(moment, `EEEE, MMMM d${year}`);
}

/** When a conversation's last message came, in a list: "09:05", "Yesterday", "Monday", "Mar 5". */
export function formatListDate(moment: number, today: Day): string {
  const day = toDay(moment);
  if (day === today) return formatDate(moment, 'HH:mm');
  const far = getWeekOf(today, true).includes(day) ? 'EEEE' : 'MMM d';
  return near[countDays(day, today)] ?? formatDate(moment, far);
}
