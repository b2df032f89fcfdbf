/*
 * Stacks a title, an optional description and the caller's content in one padded column, with the
 * same gap between them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { column, GUTTER, TITLE_MARGIN } from '@/components/layout/measures';

type TitledPageProps = {
  title: string;
  /**
   * Left out, it adds no element, so the column shows no double gap under the title.
   */
  description?: ReactNode;
  /** Colour of title and description. */
  color: string;
  children: ReactNode;
};

/** Layout of the profile's subpages: title, description and content. */
export function TitledPage({ title, description, color, children }: TitledPageProps) {
  return (
    <View style={styles.page}>
      <Title level={1} label={title} color={color} style={styles.title} />
      {description && <Text style={[styles.text, { color }]}>{description}</Text>}
      {children}
    </View>
  );
}

/**
 * The page already pads its sides by GUTTER, so the title adds just the difference and ends up
 * TITLE_MARGIN from the edge.
 */
const styles = StyleSheet.create({
  page: {
    ...column,
    gap: 16,
    paddingBottom: 20,
    paddingHorizontal: GUTTER,
    paddingTop: 20,
  },
  title: { marginHorizontal: TITLE_MARGIN - GUTTER },
  text: { lineHeight: 22, textAlign: 'center' },
});
