import { Component, type ReactNode } from 'react';

/** An error boundary for 3D views. It shows `instead` after an error, until it is mounted again. */
export class ModelErrorBoundary extends Component<
  { children: ReactNode; instead: ReactNode },
  { hasError: boolean }
> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  render() {
    return this.state.hasError ? this.props.instead : this.props.children;
  }
}
