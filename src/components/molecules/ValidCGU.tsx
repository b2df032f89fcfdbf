/*
 * Builds a consent sentence out of translated pieces and shows it beside a checkbox. The same
 * pieces form the checkbox's label and the visible text, where the two document names can be
 * pressed. Pressing one logs the view and then asks the parent to show that document; whether the
 * box is ticked is also kept by the parent.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CheckBox } from '@/components/common/CheckBox';
import { Text } from '@/components/common/Text';
import type { KeyAfter } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { Terms } from '@/records/documents';
import { fanalytics } from '@/services/analytics';
import { colors, fonts } from '@/theme/theme';

/**
 * Names for the screen view, by document. They are kept apart from the section names below because
 * the charter's differ by more than a suffix rule: privacy_policy_view here, privacy_policy there.
 */
const VIEWS = { cgu: 'cgu_view', charte: 'privacy_policy_view' } as const;
const SECTIONS = { cgu: 'cgu_view', charte: 'privacy_policy' } as const;

type ValidCGUProps = {
  isChecked: boolean;
  /**
   * Passes no new value, so the parent has to work out the next state from the current one.
   */
  setIsChecked: () => void;
  /** Colour of the tick. */
  color: string;
  /** The button that confirms, which the sentence names. */
  action: KeyAfter<'auth_pseudo_button_'>;
  setPDFIsActive: (document: Terms) => void;
  style?: StyleProp<ViewStyle>;
};

/** A checkbox to accept the terms of use and the privacy charter, with links to both. */
export function ValidCGU({ isChecked, setIsChecked, color, action, ...props }: ValidCGUProps) {
  const { t } = useTexts();
  // The button's own label goes into the sentence, so the two cannot disagree; it is put in lower
  // case because it stands in the middle of a phrase.
  const button = t(`auth_pseudo_button_${action}`).toLowerCase();
  const confirm = t('auth_pseudo_confirm_cgu', { action: button });
  const terms = t('auth_registration_cgu');
  const and = t('auth_pseudo_confirm_and');
  const charter = t('auth_pseudo_confirm_charte');

  // Both logs are sent before the parent is told, so they come first even if showing the document
  // replaces this view. Ticking the box does not pass through here.
  function open(document: Terms) {
    const view = VIEWS[document];
    fanalytics.logScreenView(view);
    const id_section = SECTIONS[document];
    fanalytics.logEvent('step_pseudo_confidentiality', { screen: 'step_pseudo', id_section });
    props.setPDFIsActive(document);
  }

  return (
    <View style={[styles.row, props.style]}>
      <CheckBox
        label={`${confirm} ${terms} ${and} ${charter}`}
        isChecked={isChecked}
        onPress={setIsChecked}
        size={20}
        backgroundColor={colors.input}
        color={color}
      />
      <Text style={styles.sentence}>
        {`${confirm} `}
        <Text onPress={() => open('cgu')} style={styles.link}>
          {terms}
        </Text>
        {` ${and} `}
        <Text onPress={() => open('charte')} style={styles.link}>
          {charter}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginLeft: 20, width: '90%' },
  sentence: { color: colors.white, flex: 1, fontFamily: fonts.gilroy.light, fontSize: 14 },
  link: { fontFamily: fonts.gilroy.bold },
});
