/*
 * Puts a controlled text input in a Section and shows a character counter at the end of the title
 * line if there is a maximum length. The title is also the input's accessible name.
 */
import { StyleSheet } from 'react-native';
import { Input } from '@/components/common/Input';
import { Text } from '@/components/common/Text';
import { colors } from '@/theme/theme';
import { Section } from './Section';

type TextSectionProps = {
  title: string;
  placeholder?: string;
  value: string;
  onChange: (text: string) => void;
  /** Maximum length, shown beside the title. */
  most?: number;
  isTextarea?: boolean;
  isLow?: boolean;
};

/** A text field with its own title. */
export function TextSection({ title, value, onChange, most, ...field }: TextSectionProps) {
  // The same limit feeds the counter and the input: with a most of 50, the value "Hello" shows
  // (5/50), and typing stops at 50. Without it there is neither counter nor limit.
  return (
    <Section
      title={title}
      end={most && <Text style={styles.counter}>{`(${value.length}/${most})`}</Text>}
    >
      <Input
        {...field}
        backgroundColor={colors.tags}
        color={colors.profil}
        aria-label={title}
        placeholderTextColor={colors.grey}
        maxLength={most}
        value={value}
        onChangeText={onChange}
      />
    </Section>
  );
}

const styles = StyleSheet.create({ counter: { color: colors.grey, fontSize: 13 } });
