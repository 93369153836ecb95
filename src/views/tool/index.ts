export { ToolCard } from './ToolCard';
export { useTools } from './useTools';
