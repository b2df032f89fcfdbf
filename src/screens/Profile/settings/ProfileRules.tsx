import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ChipTabs } from '@/components/common/ChipTabs';
import { EmptyState } from '@/components/common/EmptyState';
import { HtmlSections } from '@/components/common/HtmlSections';
import { useTextColor } from '@/components/common/useTextColor';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { GUTTER } from '@/components/layout/measures';
import { useDocumentation } from '@/components/layout/useDocumentation';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { failure } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { TitledPage } from '../TitledPage';

/** The company's game rules, a tab for each of their categories. */
export default function ProfileRules() {
  const { t } = useTexts();
  const brand = useBrand();
  const rules = useDocumentation('rules');
  const [chosen, setChosen] = useState(0);
  // A newer answer may have fewer categories.
  const active = Math.min(chosen, rules.items.length - 1);
  const textColor = useTextColor();
  const backgroundColor = brand((s) => s.annexes.button.backgroundColor, colors.challenge);
  const color = textColor((s) => s.annexes.button.color, colors.white, backgroundColor);
  const unavailable = t('profile_rules_fail');

  return (
    <AppLayout onClose={() => back()}>
      <TitledPage
        title={t('profile_rules_title')}
        description={t('profile_rules_description')}
        color={colors.profil}
      >
        {rules.items.length > 0 && (
          <ChipTabs
            tabs={rules.items}
            active={active}
            onChange={setChosen}
            look={{ backgroundColor, color }}
            contentContainerStyle={styles.tabs}
            style={styles.strip}
          />
        )}
        <HtmlSections
          key={active}
          sections={rules.items[active]?.content ?? []}
          color={brand((s) => s.annexes.title, colors.challenge)}
        />
      </TitledPage>
      {rules.fault ? (
        <EmptyState
          picture={failure}
          text={unavailable}
          action={{ label: t('common_retry'), onPress: rules.more }}
        />
      ) : (
        <ListFooter pages={rules} empty={{ text: unavailable }} />
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -GUTTER },
  tabs: { paddingHorizontal: GUTTER },
});
