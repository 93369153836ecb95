import type { ViewRef } from './types';

/** In pixels. */
const MAX_HEIGHT = 32_000;

/** Answers the address of a PNG that shows what the view shows now, with the name for its file. */
export async function captureView(view: ViewRef, name = 'stackory'): Promise<string> {
  const { default: draw } = await import('html2canvas-pro');
  const element = view.current as unknown as HTMLElement;
  const canvas = await draw(element, {
    // A very long view still makes one picture, if a coarser one.
    scale: Math.min(devicePixelRatio, MAX_HEIGHT / element.scrollHeight),
    useCORS: true,
    // The corners of a round card stay clear.
    backgroundColor: null,
    // A card that is shown smaller would else lose its right and lower rim.
    onclone: (_, element) => {
      for (let around = element.parentElement; around; around = around.parentElement) {
        around.style.transform = 'none';
      }
      // A chart is drawn as a picture of its own, which knows none of the page's fonts.
      for (const label of element.querySelectorAll('text')) label.style.fontFamily = 'sans-serif';
    },
  });
  return canvas.toDataURL('image/png').replace(';', `;name=${encodeURIComponent(name)}.png;`);
}

export const dropPicture = (_uri: string): void => undefined;
