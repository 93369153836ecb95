export const useReadFirst = () => undefined;
