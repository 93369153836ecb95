import type * as phone from './selectOnFocus';

export const selectOnFocus: typeof phone.selectOnFocus = {
  onFocus: ({ target }) => {
    const field = target as unknown as HTMLInputElement;
    const select = () => field.select();
    select();
    // A press still sets the caret. Done later than its click, this would cost a digit that was typed by then.
    field.addEventListener('click', select, { once: true, signal: AbortSignal.timeout(1000) });
  },
};
