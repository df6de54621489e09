import { Component, type ReactNode } from 'react';
import { logToNative } from '@/core/bridge';
import { DefaultErrorView } from './DefaultErrorView';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** Takes the place of the standard error view. */
  fallback?: ReactNode;
  /** A new value gives the children another try. */
  resetKey?: string;
}

/** Keeps the failure of one part of the screen to that part. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    logToNative(error);
  }

  override componentDidUpdate({ resetKey }: ErrorBoundaryProps) {
    if (this.state.hasFailed && resetKey !== this.props.resetKey) this.setState({ hasFailed: false });
  }

  override render() {
    const { children, fallback = <DefaultErrorView /> } = this.props;
    return this.state.hasFailed ? fallback : children;
  }
}
