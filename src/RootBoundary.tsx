import { Component, type ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { recordError } from '@/services/crashReports';
import { colors } from '@/theme/theme';

const page = { alignItems: 'center', flex: 1, gap: 20, justifyContent: 'center' } as const;

/** The outermost net. It leans on nothing that may have failed: no texts, no store, no fonts. */
export class RootBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    recordError(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={page}>
        <Text>Oops!</Text>
        <Pressable role="button" onPress={() => this.setState({ hasFailed: false })}>
          <Text style={{ color: colors.challenge, fontSize: 18 }}>↻ OK</Text>
        </Pressable>
      </View>
    );
  }
}
