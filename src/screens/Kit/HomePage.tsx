import { StyleSheet, View } from 'react-native';
import {
  HomeBattleRequestCard,
  HomeBonusDayCard,
  HomeChallengeCard,
} from '@/screens/Home/cards/EmblemCard';
import { HomeNewHeader } from '@/screens/Home/cards/HomeNewHeader';
import { HomePodium } from '@/screens/Home/cards/HomePodium';
import { HomeProfileModeCard } from '@/screens/Home/cards/HomeProfileModeCard';
import { HomeSmallLiveCard } from '@/screens/Home/cards/HomeSmallLiveCard';
import { HomeWelcome } from '@/screens/Home/cards/HomeWelcome';
import { HomeBestProductsCard, HomeNewsCard } from '@/screens/Home/cards/ProductCards';
import {
  HomeNewsletterCard,
  HomeReplayQuizzCard,
  HomeSuggestLessonCard,
} from '@/screens/Home/cards/TextCard';
import { pictures } from '@/theme/pictures';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

const nothing = () => {};

/** Cards that the real Home never shows, as no feed has their kind of news yet. */
export function HomePage({ title, name, sentence }: Samples) {
  const card = { feed: { title, content: sentence }, onPress: nothing, onClose: nothing };
  const product = { id: 1, name: title, illustration: pictures.coffee, brand: { name } };
  return (
    <>
      <Specimen name="HomeWelcome">
        <HomeWelcome
          firstname={name}
          avatar={pictures.profile.anonymous as unknown as string}
          level="12"
          isNew
          onPress={nothing}
        />
      </Specimen>
      <Specimen name="HomeNewHeader">
        <HomeNewHeader
          avatar={pictures.profile.anonymous as unknown as string}
          level="12"
          onPress={nothing}
        />
      </Specimen>
      <Specimen name="HomeNewsletterCard, HomeReplayQuizzCard, HomeSuggestLessonCard">
        <View style={styles.cards}>
          <HomeNewsletterCard {...card} />
          <HomeReplayQuizzCard {...card} />
          <HomeSuggestLessonCard {...card} />
        </View>
      </Specimen>
      <Specimen name="HomeBattleRequestCard, HomeBonusDayCard, HomeChallengeCard">
        <HomeBattleRequestCard {...card} />
        <HomeBonusDayCard onPress={nothing} />
        <HomeChallengeCard onPress={nothing} isTeam />
      </Specimen>
      <Specimen name="HomeBestProductsCard, HomeNewsCard, HomeProfileModeCard">
        <View style={styles.cards}>
          <HomeBestProductsCard {...card} products={[product, { ...product, id: 2 }]} />
          <HomeNewsCard onPress={nothing} product={product} />
          <HomeProfileModeCard mode="private" onEdit={nothing} />
        </View>
      </Specimen>
      <Specimen name="HomePodium, HomeSmallLiveCard">
        <HomePodium />
        <HomeSmallLiveCard />
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({ cards: { gap: 20, paddingTop: 10 } });
