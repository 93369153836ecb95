export { ToolCard, type ToolCardProps } from './ToolCard';
export { useTools } from './useTools';
