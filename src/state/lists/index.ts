export const typesReducer = (state: string[] = []): string[] => state;
export const gamesReducer = (state: string[] = []): string[] => state;
export const stakesReducer = (state: string[] = []): string[] => state;
export const locationsReducer = (state: string[] = []): string[] => state;
