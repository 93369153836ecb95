import { ApolloClient, ApolloLink, InMemoryCache, Observable, type OperationVariables } from '@apollo/client';
import { createFreshAnswers } from './client';
import { AddLikeV2Document, GetProfileDocument, MarkChatReadDocument, SyncDocument } from './operations';

/** A server that counts presses. A question is answered with those that came before it, when the test says so. */
function start() {
  let presses = 0;
  const answers: ((isDown?: boolean) => void)[] = [];
  const server = new ApolloLink(
    ({ operationName }) =>
      new Observable((observer) => {
        const answer = (data: object) => {
          observer.next({ data });
          observer.complete();
        };
        if (operationName !== 'GetProfile') {
          presses += 1;
          return answer({});
        }
        const known = { presses };
        answers.push((isDown) => (isDown ? observer.error(new Error('offline')) : answer(known)));
      }),
  );
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([createFreshAnswers(), server]),
    defaultOptions: { query: { fetchPolicy: 'no-cache' }, mutate: { fetchPolicy: 'no-cache' } },
  });
  return {
    answers,
    ask: async () => (await client.query<OperationVariables>({ query: GetProfileDocument })).data?.presses,
    press: (mutation: object = AddLikeV2Document, input?: object) =>
      client.mutate<unknown, OperationVariables>({ mutation: mutation as never, variables: { input } }),
  };
}

test('a question that a press overtook is asked again, but not for ever', async () => {
  const { answers, ask, press } = start();
  const known = ask();
  for (let tries = 0; tries < 4; tries++) {
    await press();
    answers[tries]!();
  }
  expect(await known).toBe(3);
  expect(answers).toHaveLength(4);
});

test.each([
  ['a message that was read', 1, MarkChatReadDocument, {}],
  ['a sync without sessions', 1, SyncDocument, { sessions: [] }],
  ['a sync with one', 2, SyncDocument, { sessions: [{}] }],
])('%s lets a question be asked %i times', async (_, expected, mutation, input) => {
  const { answers, ask, press } = start();
  const known = ask();
  await press(mutation, input);
  answers[0]!();
  answers[1]?.();
  await known;
  expect(answers).toHaveLength(expected);
});

test('an old answer is better than none', async () => {
  const { answers, ask, press } = start();
  const known = ask();
  await press();
  answers[0]!();
  answers[1]!(true);
  expect(await known).toBe(0);
});
