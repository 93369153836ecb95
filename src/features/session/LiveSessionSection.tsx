/** The running sessions' place on the home screen. */
export const LiveSessionSection = () => null;
