import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GoBackButton } from '@/components/common/GoBackButton';
import { TOUCH } from '@/components/common/Pressable';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

/** The assistant's name between the way back and what else can be done. */
export function ChatHeader({ onBack, children }: { onBack: () => void; children?: ReactNode }) {
  const { t } = useTexts();
  return (
    <View style={styles.header}>
      <View style={styles.end}>
        <GoBackButton nonAbsolute size={60} color={colors.black} onClick={onBack} />
      </View>
      <Title level={1} label={t('chatbot_title')} numberOfLines={2} style={styles.title} />
      <View style={styles.end}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingTop: 10,
  },
  end: { alignItems: 'center', height: TOUCH, justifyContent: 'center', width: TOUCH },
  title: { flexShrink: 1 },
});
