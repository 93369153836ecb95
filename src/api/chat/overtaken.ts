import { ApolloLink, Observable } from '@apollo/client';
import { changesOf } from './changes.ts';
import { noteAnswer } from './tallies.ts';

/** Tells answers that stand in the cache now what came while they were on their way. */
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
