import { Component, type PropsWithChildren, Suspense } from 'react';
import { Text } from '@/components';
import { colorTokens } from '@/design-system/tokens';

/** Keeps a state that fails, or is still loading, from taking the others with it. */
export class Guard extends Component<PropsWithChildren, { error?: Error }> {
  static getDerivedStateFromError = (error: Error) => ({ error });

  override state: { error?: Error } = {};

  override render() {
    const { error } = this.state;
    if (!error) return <Suspense>{this.props.children}</Suspense>;
    return (
      <Text variant="footnote" color={colorTokens.warning.default}>
        This state failed: {error.message}
      </Text>
    );
  }
}
