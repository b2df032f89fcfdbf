import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { GUTTER, WIDEST } from '@/components/layout/measures';
import { useProfilePage } from '../profilePage';

type RequestPageProps = { title: string; description?: string; children: ReactNode };

/** What a request about the team asks for. */
export function RequestPage({ title, description, children }: RequestPageProps) {
  const { color } = useProfilePage();
  return (
    <View style={styles.page}>
      <Title level={1} label={title} color={color} style={styles.title} />
      {description && <Text style={[styles.text, { color }]}>{description}</Text>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    alignSelf: 'center',
    gap: 16,
    maxWidth: WIDEST,
    paddingBottom: 10,
    paddingHorizontal: GUTTER,
    paddingTop: 20,
    width: '100%',
  },
  // Beside the cross.
  title: { marginHorizontal: 40 },
  text: { lineHeight: 22, textAlign: 'center' },
});
