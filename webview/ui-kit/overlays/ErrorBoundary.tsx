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

interface ErrorBoundaryState {
  hasFailed: boolean;
  resetKey?: string;
}

/** Keeps the failure of one part of the screen to that part. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasFailed: false, resetKey: this.props.resetKey };

  static getDerivedStateFromProps({ resetKey }: ErrorBoundaryProps, state: ErrorBoundaryState) {
    return resetKey === state.resetKey ? null : { hasFailed: false, resetKey };
  }

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    logToNative(error);
  }

  override render() {
    const { children, fallback = <DefaultErrorView /> } = this.props;
    return this.state.hasFailed ? fallback : children;
  }
}
