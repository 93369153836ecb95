export { refreshMySchedule } from './refreshMySchedule';
export { syncSchedule } from './syncSchedule';
export { useMySchedule } from './useMySchedule';
