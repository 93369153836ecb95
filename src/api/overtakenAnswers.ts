import { ApolloLink, Observable } from '@apollo/client';
import { changesOf } from './cacheChanges.ts';
import { noteAnswer } from './unreadTallies.ts';

/** An event may overtake an answer to a query, which doesn't know of it: its change is made once more on the answer. */
export const createOvertakenAnswers = () =>
  new ApolloLink(
    (operation, forward) =>
      new Observable((observer) => {
        const { cache } = operation.client;
        const end = changesOf(cache).begin();
        const subscription = forward(operation).subscribe({
          next(result) {
            observer.next(result);
            if ('data' in result) noteAnswer(cache, result.data);
            end();
          },
          error(error) {
            observer.error(error);
            end();
          },
          complete: () => observer.complete(),
        });
        return () => {
          subscription.unsubscribe();
          end();
        };
      }),
  );
