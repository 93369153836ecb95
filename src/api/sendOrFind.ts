/**
 * Has the server do something. Its answer may be lost on the way: then `find` asks what became of it, and answers
 * nothing if it wasn't done.
 */
export async function sendOrFind<Answer>(
  send: () => Promise<Answer>,
  find: () => Promise<Answer | undefined>,
): Promise<Answer> {
  try {
    return await send();
  } catch (error) {
    const answer = await find().catch(() => undefined);
    if (answer === undefined) throw error;
    return answer;
  }
}
