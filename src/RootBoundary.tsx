import { Component, type ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { recordError } from '@/services/crashReports';
import { colors } from '@/theme/theme';

const page = { alignItems: 'center', flex: 1, gap: 20, justifyContent: 'center' } as const;

interface RootBoundaryProps {
  children: ReactNode;
  /** Removes the cause if a retry has failed too. */
  onFailedAgain: () => Promise<unknown>;
}

/** The outermost error boundary. Uses no texts, store or fonts: they may be what failed. */
export class RootBoundary extends Component<RootBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  private failures = 0;

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    this.failures += 1;
    recordError(error);
  }

  private retry = async () => {
    if (this.failures > 1) await this.props.onFailedAgain().catch(recordError);
    this.setState({ hasFailed: false });
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={page}>
        <Text>Oops!</Text>
        <Pressable role="button" onPress={this.retry}>
          <Text style={{ color: colors.challenge, fontSize: 18 }}>↻ OK</Text>
        </Pressable>
      </View>
    );
  }
}
