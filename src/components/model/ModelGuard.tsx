import { Component, type ReactNode } from 'react';

/** Shows something else, from the first error below it until it is mounted anew. */
export class ModelGuard extends Component<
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
