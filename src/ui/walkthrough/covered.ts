import { createContext } from 'react';

/** Whether another screen or the chats lie over the caller. */
export const CoveredContext = createContext(false);
