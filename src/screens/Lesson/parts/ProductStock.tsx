import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { accessibleOnIos } from '@/components/common/accessibleOnIos';
import { Icon } from '@/components/common/Icon';
import { legible } from '@/components/common/legible';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { useReveal } from '@/components/common/reveal';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import type { RawStock } from '@/records/product';
import { colors, fonts, theme } from '@/theme/theme';

/** Traffic-light colours for the stock. */
const LIGHTS = { available: '#57DA64', restocking_yes: '#F7CD46', unavailable: '#DA5757' };

/** Keeps these colours in forced-colours mode. Phones ignore this style. */
const OWN_COLOR: object = { forcedColorAdjust: 'none' };

/** Usual height of the badge. */
export const BADGE = TOUCH_TARGET - 8;

type State = keyof typeof LIGHTS;

function stateOf(isInStock: boolean, isComing: boolean): State {
  if (isInStock) return 'available';
  return isComing ? 'restocking_yes' : 'unavailable';
}

type ProductStockProps = {
  total: number | undefined;
  stocks: readonly RawStock[];
  isOpen: boolean;
  /** Undefined: the shops can't be listed. */
  onPress: (() => void) | undefined;
};

/** Values of `restocking` that have a text. */
const DELIVERIES = ['yes', 'no', 'unknown'];

/** Tells whether the product is in stock, and on a press in which shops. */
export function ProductStock({ total = 0, stocks, isOpen, onPress }: ProductStockProps) {
  const { t } = useTexts();
  const beginning = useRef<ComponentRef<typeof View>>(null);
  const reveal = useReveal();
  const isComing = stocks.some(({ restocking }) => restocking === 'yes');
  const state = stateOf(total > 0, isComing);
  const color = legible(colors.white, LIGHTS[state], 3.5);
  return (
    <>
      <Pressable
        label={t(`learning_stock_${state}`)}
        role={onPress ? 'button' : 'img'}
        disabled={!onPress}
        aria-expanded={onPress && isOpen}
        onPress={onPress}
        style={[styles.badge, { backgroundColor: LIGHTS[state] }]}
      >
        <Text style={[styles.state, { color }]}>{t(`learning_stock_${state}`)}</Text>
        {onPress && <Icon name={isOpen ? 'arrow-up' : 'arrow-down'} size={18} color={color} />}
      </Pressable>
      {isOpen && (
        <View style={styles.shops}>
          <View
            ref={beginning}
            onLayout={() => reveal(beginning.current)}
            style={styles.beginning}
          />
          {stocks.map(({ label, stock, restocking }, at) => {
            const light = stateOf(stock > 0, restocking === 'yes');
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: two shops may have one name
              <View key={at} style={styles.shop}>
                <View
                  {...accessibleOnIos}
                  role="img"
                  aria-label={t(
                    stock > 0 ? 'learning_stock_available' : 'learning_stock_unavailable',
                  )}
                  style={[styles.light, OWN_COLOR, { backgroundColor: LIGHTS[light] }]}
                />
                <View style={styles.words}>
                  <Text>{label}</Text>
                  {stock === 0 && DELIVERIES.includes(restocking) && (
                    <Text style={styles.restocking}>
                      {t(`learning_stock_restocking_${restocking}`)}
                    </Text>
                  )}
                </View>
              </View>
            );
          })}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderRadius: TOUCH_TARGET / 2,
    flexDirection: 'row',
    gap: 8,
    minHeight: BADGE,
    paddingHorizontal: 14,
    paddingVertical: 6,
  },
  state: { flexShrink: 1, fontFamily: fonts.gilroy.bold, fontSize: 14, lineHeight: 18 },
  shops: {
    backgroundColor: colors.white,
    borderRadius: 15,
    boxShadow: theme.shadow,
    gap: 12,
    padding: 16,
  },
  // Height to scroll into view: only the beginning of a long list.
  beginning: { height: '100%', maxHeight: 200, pointerEvents: 'none', position: 'absolute' },
  shop: { flexDirection: 'row', gap: 12 },
  light: { borderRadius: 10, height: 20, width: 20 },
  words: { flex: 1 },
  restocking: { color: colors.grey, fontSize: 14 },
});
