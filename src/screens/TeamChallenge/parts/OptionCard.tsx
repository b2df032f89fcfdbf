import type { StyleProp, ViewStyle } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import type { ScopeOption } from '@/records/challengeBuild';
import { ChoiceCard } from './ChoiceCard';

type OptionCardProps = {
  option: ScopeOption & { isAvailable?: boolean };
  /** Minimum width of the card. */
  width: number;
  isChosen: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A category or a brand with the number of its lessons. */
export function OptionCard({ option, width, ...card }: OptionCardProps) {
  const { t } = useTexts();
  const { title, lessons, isAvailable = true } = option;
  const count = t('learning_cards_product_counter', { count: lessons });
  return (
    <ChoiceCard
      {...card}
      title={title}
      room={width - BESIDE}
      isAvailable={isAvailable}
      facts={[count]}
    />
  );
}

/** Width taken by the tick and the spacing. */
const BESIDE = 58;
