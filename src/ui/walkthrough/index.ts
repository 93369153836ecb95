export { CopilotStep } from './steps';
export { useClearCopilotState, useCopilotState } from './useCopilotState';
export { withCopilot } from './withCopilot';
