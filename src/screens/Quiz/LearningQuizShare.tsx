import { StyleSheet, View } from 'react-native';
import { CheckRow } from '@/components/common/CheckRow';
import { Input } from '@/components/common/Input';
import { LiveRegion } from '@/components/common/LiveRegion';
import { legible } from '@/components/common/legible';
import { Outcome } from '@/components/common/Outcome';
import { SegmentedTabs } from '@/components/common/SegmentedTabs';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { column, GUTTER, TITLE_MARGIN } from '@/components/layout/measures';
import { MemberCard } from '@/components/Members/MemberCard';
import { useAnswerColors } from '@/components/Quiz/useAnswerColors';
import { ROUTES } from '@/constants/routes';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { fanalytics, toParam } from '@/services/analytics';
import { flashes } from '@/theme/firstPictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useSharedName } from './share/useSharedName';
import { useSharing } from './share/useSharing';

/** Sends a lesson or a collection to colleagues. */
export default function LearningQuizShare() {
  const shared = useParams(ROUTES.APP.LEARNING.QUIZ.SHARE);
  const { t } = useTexts();
  const brand = useBrand();
  const { name, brandName } = useSharedName(shared);
  const sharing = useSharing(shared);
  const { pages, picked, recipients, outcome, search, circle } = sharing;
  const servedColor = useAnswerColors()('right').backgroundColor;
  const background = brand((s) => s.learning.backgroundColor.general, colors.challenge);
  const color = legible(colors.white, background, 4.5);

  function share() {
    sharing.share();
    fanalytics.logEvent('learning_lesson_share_go_event', {
      screen: 'view_learning_lesson_share',
      id_lesson: toParam(shared.idlesson),
      id_collection: 'idcollection' in shared ? String(shared.idcollection) : null,
    });
  }

  /** Text of an error. Unknown refusals get the general one. */
  function wordsOf(key: TextKey) {
    const words = t(key);
    return words === key ? t('learning_quiz_share_error') : words;
  }

  return (
    <AppLayout
      backgroundColor={background}
      backgroundImage={flashes.light}
      onClose={() => back()}
      paginate={pages.more}
      listKey={circle}
      list={{
        data: pages.items,
        extraData: [picked, recipients],
        keyExtractor: ({ id }) => String(id),
        renderItem: ({ item }) => {
          const hasReceived = recipients.includes(item.id);
          return (
            <MemberCard
              opensProfile
              member={item}
              isAvailable={sharing.isFree(item)}
              isSelected={hasReceived || picked.includes(item.id)}
              customSelectedColor={
                hasReceived
                  ? servedColor
                  : brand((s) => s.battle.color.user_selected_bg_color, null)
              }
              onPress={() => sharing.toggle(item.id)}
            />
          );
        },
        ListFooterComponent: (
          <ListFooter
            pages={pages}
            empty={{ text: t(search ? 'learning_quiz_share_empty' : 'learning_quiz_share_advise') }}
          />
        ),
        contentContainerStyle: styles.list,
      }}
      semiButtonConfig={{
        ...(outcome?.isRefusal
          ? { label: t('learning_quiz_share_reset'), action: sharing.reset }
          : {
              label: t('learning_quiz_share_button', { count: Math.max(1, picked.length) }),
              action: share,
            }),
        loading: sharing.isSending,
        isHidden: picked.length === 0,
      }}
      fixedFooter={
        outcome?.isGood ? (
          // Only for screen readers: everybody else sees the cards turn green.
          <LiveRegion text={t(outcome.text)} style={styles.heard} />
        ) : (
          outcome && (
            <Outcome
              text={wordsOf(outcome.text)}
              isGood={false}
              style={[styles.outcome, picked.length > 0 && styles.overButton]}
            />
          )
        )
      }
    >
      <View style={styles.head}>
        <Title
          level={1}
          label={t('learning_quiz_share_title')}
          color={color}
          style={styles.title}
        />
        {name && (
          <Text style={[styles.name, { color }]}>
            {name}
            {brandName ? <Text style={styles.brand}>{` - ${brandName}`}</Text> : null}
          </Text>
        )}
        <Input
          icon="search"
          color={color}
          autoCapitalize="none"
          value={search}
          onChangeText={sharing.setSearch}
          placeholder={t('toolbox_forms_create_user_placeholder')}
        />
        <SegmentedTabs
          tabs={[
            { key: 'pos', label: t('battle_players_categories_pos') },
            { key: 'store', label: t('battle_players_categories_store') },
          ]}
          active={circle}
          onChange={sharing.setCircle}
        />
        {circle === 'pos' && !search && pages.items.length > 0 && (
          <CheckRow
            label={t('toolbox_forms_create_all_members')}
            isChecked={sharing.hasAll}
            onPress={sharing.toggleAll}
            color={color}
            textStyle={styles.all}
          />
        )}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingHorizontal: GUTTER, paddingTop: 18 },
  title: { paddingHorizontal: TITLE_MARGIN - GUTTER },
  name: { fontFamily: fonts.gilroy.bold, fontSize: 18, textAlign: 'center' },
  brand: { fontFamily: fonts.gilroy.light },
  all: { fontFamily: fonts.gilroy.bold },
  list: column,
  outcome: { paddingBottom: 14, pointerEvents: 'none' },
  overButton: { paddingBottom: 78 },
  heard: { opacity: 0, pointerEvents: 'none' },
});
