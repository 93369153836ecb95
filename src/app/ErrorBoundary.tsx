import { Component, type ReactNode } from 'react';
import { captureException } from '@/platform/crash-reports';
import { StartupErrorScreen } from './StartupErrorScreen';

/** Puts a page in the place of what can't be drawn, until the player restarts the app. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  componentDidCatch = (error: unknown) => captureException(error);
  render = () => (this.state.hasFailed ? <StartupErrorScreen /> : this.props.children);
}
