export * from './rows';
export { type SessionFields, type SessionForm, useSessionForm } from './useSessionForm';
