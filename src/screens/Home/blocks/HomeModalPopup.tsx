import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Icon } from '@/components/common/Icon';
import type { IconName } from '@/components/common/icons';
import { Modal } from '@/components/common/Modal';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { SemiButton } from '@/components/common/SemiButton';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTextColor } from '@/components/common/useTextColor';
import { useWaiting } from '@/components/common/useWaiting';
import { TilePicture } from '@/components/molecules/TilePicture';
import { useTexts } from '@/localization/useTexts';
import { stopOpening } from '@/navigation/open/useOpen';
import { colors, fonts, theme } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type Step = {
  label: string;
  icon: IconName;
  action: string;
  isDone: boolean;
  onPress: () => unknown;
};

function StepLine({ label, icon, action, isDone, onPress }: Step) {
  const brand = useBrand();
  const [isWaiting, press] = useWaiting(onPress);
  const background = brand((s) => s.home.popup.info_did_bt_color, colors.inactive);
  const color = useTextColor()(
    (s) => s.home.popup.info_did_bt_txt_color,
    colors.profil,
    background,
  );
  return (
    <View style={styles.line}>
      <Icon name={icon} size={22} />
      <Text oneLine style={styles.label}>
        {label}
      </Text>
      {isDone ? (
        <Pressable
          label={`${action} ✓`}
          waits
          onPress={onPress}
          style={[styles.action, styles.done, { backgroundColor: background }]}
        >
          <Icon name="check" size={20} color={color} />
        </Pressable>
      ) : (
        <Button
          label={action}
          backgroundColor={brand((s) => s.home.popup.info_todo_bt_color, null)}
          color={brand((s) => s.home.popup.info_todo_bt_txt_color, null)}
          padding={10}
          loading={isWaiting}
          onPress={press}
          style={styles.action}
        />
      )}
    </View>
  );
}

type HomeModalPopupProps = {
  isVisible: boolean;
  onClose: () => void;
  name: string;
  brand: string;
  picture: string | undefined;
  isLessonViewed: boolean;
  isVideoViewed: boolean;
  isQuizDone: boolean;
  onPress: () => unknown;
  showVideo: () => unknown;
  showQuiz: () => unknown;
  /** Called to remove the lesson from its row. */
  onRemove: () => void;
};

/** Menu of a started lesson: its steps, with a tick on those done. */
export function HomeModalPopup({ isVisible, onClose, name, brand, ...props }: HomeModalPopupProps) {
  const { t } = useTexts();
  const company = useBrand();
  /** Identifies one opening of the menu: a late answer must not close the next. */
  const opening = useRef({});

  async function follow(step: Step) {
    const { current } = opening;
    await step.onPress();
    if (opening.current === current) onClose();
  }

  const leaving = (by: () => void) => () => {
    opening.current = {};
    stopOpening();
    by();
  };

  const steps: Step[] = [
    {
      label: t('home_banner_info'),
      icon: 'info',
      action: t('learning_buttons_fiche'),
      isDone: props.isLessonViewed,
      onPress: props.onPress,
    },
    {
      label: t('home_banner_video'),
      icon: 'play',
      action: t('learning_buttons_video'),
      isDone: props.isVideoViewed,
      onPress: props.showVideo,
    },
    {
      label: t('home_banner_quiz'),
      icon: 'timer',
      action: t('learning_buttons_quizz'),
      isDone: props.isQuizDone,
      onPress: props.showQuiz,
    },
  ];
  return (
    <Modal isVisible={isVisible} onClose={leaving(onClose)} label={name} placement="sheet">
      <View style={styles.frame}>
        <TilePicture source={props.picture} style={styles.picture} />
      </View>
      <Title label={name} fontSize={18} style={styles.name} />
      <Text style={styles.brand}>{brand}</Text>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.steps}>
        {steps.map((step) => (
          <StepLine key={step.icon} {...step} onPress={() => follow(step)} />
        ))}
      </ScrollView>
      <SemiButton
        label={t('home_popup_lesson_resume_bt')}
        onPress={leaving(props.onRemove)}
        backgroundColor={company((s) => s.home.popup.delete_bt_bg_color, colors.bonus)}
        color={company((s) => s.home.popup.delete_bt_txt_color, colors.black)}
        style={styles.remove}
      />
    </Modal>
  );
}

const SIDE = 110;

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    backgroundColor: colors.white,
    borderRadius: SIDE,
    boxShadow: theme.shadow,
    marginTop: -20 - SIDE / 2,
    padding: 6,
  },
  picture: { borderRadius: SIDE, height: SIDE, width: SIDE },
  name: { marginHorizontal: 20, marginTop: 14 },
  brand: {
    color: colors.grey,
    fontSize: 13,
    marginTop: 4,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  // In landscape the steps have to scroll.
  scroll: { flexGrow: 0, flexShrink: 1 },
  steps: { gap: 12, padding: 20 },
  line: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  label: { flex: 1, fontFamily: fonts.gilroy.bold, minWidth: 0 },
  action: { width: '58%' },
  done: {
    alignItems: 'center',
    borderRadius: 15,
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
  },
  remove: { position: 'relative' },
});
