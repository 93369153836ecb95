export { syncSchedule } from './syncSchedule';
export { useMySchedule } from './useMySchedule';
