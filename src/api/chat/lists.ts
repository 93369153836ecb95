import type { ApolloClient } from '@apollo/client';
import { refreshQueries } from '../refreshQueries.ts';

/** What places ask for that show no further conversations: all the same, so that they share one answer. */
export const latestChats = { input: { offset: 0, limit: 100 } };

/** Asks anew for every list of conversations that is on a screen, and answers whether they came. */
export const refreshChats = (client: ApolloClient): Promise<boolean> => refreshQueries(client, 'Chats');
