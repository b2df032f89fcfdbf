import { Text } from '@/components/common/Text';
import { MemberCard } from '@/components/Members/MemberCard';
import { ChallengeDates } from '@/components/molecules/ChallengeDates';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { fullName } from '@/records/member';
import { list } from '@/records/values';
import { ChallengeFrame } from '../frame/ChallengeFrame';
import { Labels } from '../parts/Labels';
import { Section } from '../parts/Section';

const SHOWN_MEMBERS = 5;

/** The goal, scope and participants of a challenge. */
export default function ToolboxChallengeDetails() {
  const { t } = useTexts();
  const { item, detail } = useParams(ROUTES.APP.TOOLBOX.CHALLENGE.DETAILS);
  const members = list(detail.members);
  return (
    <ChallengeFrame
      title={item.title}
      header={<ChallengeDates challenge={item} />}
      onClose={() => back()}
      list={{
        data: members.slice(0, SHOWN_MEMBERS),
        keyExtractor: ({ idmember }) => String(idmember),
        renderItem: ({ item: { idmember: id, picture: avatar, ...names } }) => (
          <MemberCard member={{ id, avatar, ...names, fullname: fullName(names) }} />
        ),
      }}
    >
      <Section title={t('toolbox_generator_title_goal_completed')}>
        <Text>{detail.achievement_template.title}</Text>
      </Section>
      <Section title={t('toolbox_generator_title_perimeter_completed')}>
        <Labels
          labels={[
            ...list(detail.categories_stores).map(({ category }) => category),
            ...list(detail.brands).map(({ brand }) => brand),
            ...list(detail.lessons).map(({ title }) => title),
          ]}
        />
      </Section>
      {item.description !== '' && (
        <Section title={t('toolbox_generator_details_description')}>
          <Text>{`"${item.description}"`}</Text>
        </Section>
      )}
      {members.length > 0 && <Section title={t('toolbox_generator_title_members_completed')} />}
    </ChallengeFrame>
  );
}
