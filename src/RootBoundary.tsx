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

/** A crash so soon after a retry has the same cause. */
const SAME_CAUSE_MS = 10_000;

/** The outermost error boundary. Uses no texts, store or fonts: they may be what failed. */
export class RootBoundary extends Component<RootBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  private retriedAt = 0;
  private hasFailedAgain = false;

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    this.hasFailedAgain = Date.now() - this.retriedAt < SAME_CAUSE_MS;
    recordError(error);
  }

  private retry = async () => {
    if (this.hasFailedAgain) await this.props.onFailedAgain().catch(recordError);
    this.retriedAt = Date.now();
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
