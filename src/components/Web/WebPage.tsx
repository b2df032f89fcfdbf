import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { IconLink } from '@/components/common/IconLink';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { openAddress, wholeAddress } from '@/utils/openAddress';
import { isWebPage } from './page';
import { WebFrame, type WebFrameProps } from './WebFrame';

/**
 * A web page or HTML text inside the app; fills its parent. A link opens the page in the browser,
 * as many sites refuse to be embedded.
 */
export function WebPage({ content, ...props }: WebFrameProps) {
  const { t } = useTexts();
  const address = 'address' in content ? wholeAddress(content.address) : undefined;
  if (address !== undefined && !isWebPage(address)) return <EmptyState text={t('common_gone')} />;
  return (
    <View style={styles.page}>
      {address && (
        <IconLink
          label={t('common_open_browser')}
          iconName="external-link"
          color={colors.profil}
          onPress={() => void openAddress(address)}
          linkStyle={styles.link}
        />
      )}
      <WebFrame {...props} content={address === undefined ? content : { address }} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white, flex: 1 },
  link: { alignSelf: 'flex-end', minHeight: 44, paddingHorizontal: 15 },
});
