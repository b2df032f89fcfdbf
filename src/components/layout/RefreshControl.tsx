import {
  RefreshControl as NativeRefreshControl,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useButtonColors } from '@/components/common/useButtonColors';

type RefreshControlProps = {
  refreshing: boolean;
  onRefresh: () => void;
  /** Set by the scroll view that receives this control. */
  style?: StyleProp<ViewStyle>;
  children?: React.ReactNode;
};

/** Pulling a scroll view down refreshes it: `<ScrollView refreshControl={<RefreshControl … />}>`. */
export function RefreshControl(props: RefreshControlProps) {
  const { backgroundColor } = useButtonColors('primary');
  return <NativeRefreshControl {...props} tintColor={backgroundColor} colors={[backgroundColor]} />;
}
