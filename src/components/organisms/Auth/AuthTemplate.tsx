import { type ReactNode, useState } from 'react';
import { Platform, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Form } from '@/components/common/Form';
import { GoBackButton } from '@/components/common/GoBackButton';
import { HtmlText } from '@/components/common/HtmlText';
import { Image } from '@/components/common/Image';
import { KeyboardRoom } from '@/components/common/KeyboardRoom';
import { KeyboardScroll } from '@/components/common/KeyboardScroll';
import { Progress } from '@/components/common/Progress';
import { Spinner } from '@/components/common/Spinner';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import type { StoreSettings } from '@/records/settings/storeSettings';
import { flashes, logo } from '@/theme/firstPictures';
import { colors, fonts } from '@/theme/theme';
import { brandOf } from '@/theme/useBrand';
import { AuthButton, type AuthFootProps, AuthLinks } from './AuthFoot';

type AuthTemplateProps = AuthFootProps & {
  /** The company's colours and logo; before the company is known, ours. */
  customization?: StoreSettings | null | undefined;
  titleConfig?: { label: string; size?: number } | undefined;
  /** `subContent` may be written in Markdown. */
  descriptionConfig?: { content?: string; subContent?: string } | undefined;
  /** The step's fields. The return key leads through them and presses the main button. */
  form?: ReactNode;
  children?: ReactNode;
  /** Shows the chevron. */
  goBack?: (() => void) | undefined;
  /** How much of a row of steps is done, from 0 to 1. */
  progress?: number;
  /** Leaves the full width to the form. */
  isOnboarding?: boolean;
};

/** With less height than this a keyboard is open on a small phone: the fields need all of it. */
const SHORT = 440;

/** What the system's bars take, and the little that keeps the page from touching them. */
function useReserves() {
  const { top, bottom } = useSafeAreaInsets();
  if (Platform.OS === 'ios') return { top, bottom: bottom + 40 };
  return { top: Platform.OS === 'android' ? Math.max(top, 25) : top, bottom: bottom || 16 };
}

/**
 * The frame of every sign-in step. The main button stays at the foot, above the keyboard; what is
 * over it scrolls when it has to. The logo leaves room for an answer under the fields: nothing
 * moves when one comes.
 */
export function AuthTemplate({ customization, isOnboarding = false, ...props }: AuthTemplateProps) {
  const { titleConfig, descriptionConfig, buttonConfig, goBack, loading = false } = props;
  const { progress } = props;
  const brand = brandOf(customization);
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);
  const reserve = useReserves();
  const isShort = height < SHORT;
  const spare = Math.max(0, (height - 700) * 0.3);

  function submit() {
    const isReady = buttonConfig && !buttonConfig.hidden && !buttonConfig.disabled && !loading;
    if (isReady) buttonConfig.action();
  }

  return (
    <View
      style={[
        styles.page,
        { backgroundColor: brand((s) => s.auth.backgroundColor, colors.challenge) },
      ]}
    >
      <StatusBar barStyle="light-content" />
      <Image
        source={flashes.light}
        contentFit="cover"
        style={[styles.flashes, { height: window.height + 40 }]}
      />
      {goBack && <GoBackButton onClick={goBack} size={60} top={reserve.top + 10} left={6} />}
      {loading && (
        <Spinner
          size="large"
          color={brand((s) => s.general.buttons.primary.backgroundColor, colors.defi)}
          style={[styles.spinner, { top: reserve.top + 12 }]}
        />
      )}
      {progress !== undefined && (
        <View style={[styles.progress, { top: reserve.top + 28 }]}>
          <Progress
            progress={100 * progress}
            backgroundColor={colors.input}
            progressColor={colors.white}
            height={5}
            noTooltip
          />
        </View>
      )}
      <KeyboardRoom>
        <View
          style={styles.column}
          onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
        >
          <Form onSubmit={submit}>
            {progress !== undefined && <View style={{ height: reserve.top + 52 }} />}
            <KeyboardScroll
              contentStyle={[
                styles.content,
                { paddingTop: (progress === undefined ? reserve.top + 20 : 0) + spare },
                !isOnboarding && styles.sides,
              ]}
            >
              {!isShort && (
                <View style={[styles.logo, { maxHeight: Math.min(280, height * 0.33) }]}>
                  <Image
                    source={brand((s) => s.general.logo, logo)}
                    contentFit="contain"
                    style={StyleSheet.absoluteFill}
                  />
                </View>
              )}
              {titleConfig && (
                <Title
                  label={titleConfig.label}
                  fontSize={titleConfig.size}
                  color={colors.white}
                  level={1}
                  style={styles.title}
                />
              )}
              {descriptionConfig?.content && (
                <Text style={styles.description}>{descriptionConfig.content}</Text>
              )}
              {descriptionConfig?.subContent && (
                <HtmlText format="markdown" style={[styles.description, styles.light]}>
                  {descriptionConfig.subContent}
                </HtmlText>
              )}
              {props.form}
              {props.children}
              {isShort && <AuthLinks {...props} />}
            </KeyboardScroll>
            <View
              style={[
                styles.foot,
                isOnboarding && styles.waitingFoot,
                { paddingBottom: isShort ? 12 : reserve.bottom + 20 },
              ]}
            >
              <AuthButton {...props} brand={brand} />
              {!isShort && <AuthLinks {...props} />}
            </View>
          </Form>
        </View>
      </KeyboardRoom>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  flashes: { left: 0, position: 'absolute', right: 0, top: 0 },
  spinner: { position: 'absolute', right: 16, zIndex: 10 },
  progress: { alignSelf: 'center', maxWidth: 360, position: 'absolute', width: '66%' },
  // On a desktop the fields would otherwise be as wide as the window.
  column: { alignSelf: 'center', flex: 1, maxWidth: 480, width: '100%' },
  content: { gap: 20, paddingBottom: 20 },
  sides: { paddingHorizontal: 20 },
  // Grows before a form that grows too.
  logo: { alignSelf: 'center', flexGrow: 99, minHeight: 96, width: 280 },
  title: { width: '100%' },
  description: {
    color: colors.white,
    fontFamily: fonts.gilroy.bold,
    fontSize: 18,
    textAlign: 'center',
  },
  light: { fontFamily: fonts.gilroy.light },
  foot: { gap: 16, paddingHorizontal: 20, paddingTop: 8 },
  // The button comes with the last slide: nothing moves then.
  waitingFoot: { minHeight: 99 },
});
