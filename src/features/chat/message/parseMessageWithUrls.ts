interface TextSegment {
  type: 'text' | 'url';
  content: string;
}

/** A message's text and the links in it, in order. Signs that follow a link without a space belong to it. */
export function parseMessageWithUrls(text: string): TextSegment[] {
  const segments = text
    .split(/(https?:\/\/\S+)/)
    .map((content, place): TextSegment => ({ type: place % 2 === 1 ? 'url' : 'text', content }))
    .filter(({ content }) => content);
  return segments.length ? segments : [{ type: 'text', content: text }];
}
