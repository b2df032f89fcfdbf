import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/common/Button';
import { Card } from '@/components/common/Card';
import { CheckRow } from '@/components/common/CheckRow';
import { Outcome } from '@/components/common/Outcome';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { faultHandlers } from '@/localization/failureText';
import { useTexts } from '@/localization/useTexts';
import type { Newsletters } from '@/records/member';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import { colors } from '@/theme/theme';

type NewsletterCardProps = { newsletters: Newsletters; onChange: (wanted: 'on' | 'off') => void };

type News = { text: string; isGood: boolean };

/** A subscription waits until the member has followed the link in an e-mail. */
export function NewsletterCard({ newsletters, onChange }: NewsletterCardProps) {
  const { t } = useTexts();
  const [news, setNews] = useState<News>();
  const isWaiting = newsletters === 'waiting';
  const request = useRequest(actions.auth.requestNewsletter, {
    answered: () => setNews({ text: t('common_sent'), isGood: true }),
    ...faultHandlers((key) => setNews({ text: t(key), isGood: false })),
  });
  return (
    <Card backgroundColor={colors.white} style={styles.card}>
      <CheckRow
        label={t('auth_pseudo_newsletter')}
        isMarkdown
        isChecked={newsletters !== 'off'}
        disabled={isWaiting}
        onPress={() => onChange(newsletters === 'on' ? 'off' : 'on')}
      />
      {newsletters === 'off' && (
        <Text style={styles.explanation}>{t('auth_pseudo_newsletter_explain')}</Text>
      )}
      {isWaiting && (
        <>
          <Button
            label={`${t('auth_pseudo_emailconfirm_textbold')} ${t('auth_pseudo_emailconfirm_textlight')}`}
            backgroundColor={shades.chip}
            color={colors.profil}
            loading={request.isWaiting}
            onPress={() => void request.send()}
            padding={12}
          />
          <Outcome text={news?.text} isGood={news?.isGood ?? true} />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16 },
  explanation: { fontSize: 14, lineHeight: 20, marginLeft: 34 },
});
