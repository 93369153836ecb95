import { ApolloClient, ApolloLink, InMemoryCache, Observable, type OperationVariables } from '@apollo/client';
import { createFreshAnswers } from './client';
import { AddLikeV2Document, GetProfileDocument, MarkChatReadDocument } from './operations';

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
    press: (mutation: object = AddLikeV2Document) => client.mutate({ mutation: mutation as never }),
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

test('what no list shows asks for nothing again', async () => {
  const { answers, ask, press } = start();
  const known = ask();
  await press(MarkChatReadDocument);
  answers[0]!();
  expect(await known).toBe(0);
});

test('an old answer is better than none', async () => {
  const { answers, ask, press } = start();
  const known = ask();
  await press();
  answers[0]!();
  answers[1]!(true);
  expect(await known).toBe(0);
});
