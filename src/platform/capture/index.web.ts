import type { ViewRef } from './types';

/** Answers the address of a PNG that shows what the view shows now. */
export async function captureView(view: ViewRef): Promise<string> {
  const { default: draw } = await import('html2canvas-pro');
  // The corners of a round card stay clear.
  const canvas = await draw(view.current as unknown as HTMLElement, { useCORS: true, backgroundColor: null });
  return canvas.toDataURL('image/png');
}
