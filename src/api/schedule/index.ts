export { syncSchedule } from './syncSchedule';
export { getScheduleVariables, useMySchedule } from './useMySchedule';
