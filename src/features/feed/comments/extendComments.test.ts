import { extendComments, getCommentRows } from './extendComments';

/** "B>A" is B, which answers A. */
const read = (text: string) =>
  text.split(' ').map((each) => {
    const [id = '', commentId = null] = each.split('>');
    return { id, commentId };
  });

test.each([
  ['A B>A C>B D>missing A>B', 'A0 B1 C2'],
  ['A>B B C>A D>B E', 'B0 A1 C2 D1 E0'], // an answer may come before its comment
  ['A E>D B>A D>missing C>A', 'A0 B1 C1'],
  ['A>B B>A C>C D', 'D0'], // rings hang on nothing
])('%s is drawn as %s', (comments, rows) => {
  const drawn = getCommentRows(extendComments(read(comments)));
  expect(drawn.map(({ comment, depth }) => comment.id + depth).join(' ')).toBe(rows);
});
