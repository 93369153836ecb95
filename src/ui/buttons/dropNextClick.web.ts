import type * as phone from './dropNextClick';

/** Called while something is dragged: the mouse would press what it lets go on. */
export const dropNextClick: typeof phone.dropNextClick = () => {
  const drop = (event: MouseEvent) => {
    // A key's click comes from nowhere.
    if (event.detail === 0) return;
    event.stopPropagation();
    event.preventDefault();
  };
  document.addEventListener('click', drop, { capture: true, once: true });
  // A finger makes no click of it: its next press counts.
  const giveUp = () => document.removeEventListener('click', drop, { capture: true });
  document.addEventListener('pointerdown', giveUp, { capture: true, once: true });
};
