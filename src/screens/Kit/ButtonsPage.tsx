import { View } from 'react-native';
import { Button } from '@/components/common/Button';
import { ButtonTag } from '@/components/common/ButtonTag';
import { CloseButton } from '@/components/common/CloseButton';
import { FeatherButton } from '@/components/common/FeatherButton';
import { GoBackButton } from '@/components/common/GoBackButton';
import { IconButton } from '@/components/common/IconButton';
import { PaginationButton } from '@/components/common/PaginationButton';
import { SemiButton } from '@/components/common/SemiButton';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

const on = { backgroundColor: colors.challenge, color: colors.white, withShadow: true };
const off = { backgroundColor: colors.tags, color: colors.profil };
const row = { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 20 } as const;

export function ButtonsPage({ label }: Samples) {
  return (
    <>
      <Specimen name="Button: primary, secondary, with an icon, loading, disabled">
        <Button label={label} />
        <Button label={label} kind="secondary" />
        <Button label={label} icon="camera" />
        <Button label={label} loading />
        <Button label={label} icon="camera" loading kind="secondary" />
        <Button label={label} disabled />
      </Specimen>
      <Specimen name="Button on the sign-in colour" dark>
        <Button label={label} />
        <Button label={label} disabled />
      </Specimen>
      <Specimen name="ButtonTag: by itself, kept on by its screen">
        <View style={row}>
          <ButtonTag label={label} onPress={() => {}} activeColor={on} inactiveColor={off} />
          <ButtonTag
            label={label}
            onPress={() => {}}
            activeColor={on}
            inactiveColor={off}
            useExternalStatus
            externalStatus
          />
        </View>
      </Specimen>
      <Specimen name="GoBackButton, CloseButton, FeatherButton" dark>
        <View style={row}>
          <GoBackButton nonAbsolute />
          <CloseButton size={40} color={colors.white} />
          <CloseButton size={40} backgroundColor={colors.white} />
          <FeatherButton
            label="Scan"
            iconName="barcode-scan"
            size={49}
            backgroundColor={colors.defi}
          />
        </View>
      </Specimen>
      <Specimen name="IconButton: with a text, alone">
        <IconButton label={label} icon="search" backgroundColor={colors.tags} borderRadius={20} />
        <IconButton aria-label="Edit" icon="edit" />
      </Specimen>
      <Specimen name="PaginationButton: more, at the end">
        <PaginationButton />
        <PaginationButton isEnd />
      </Specimen>
      <Specimen name="SemiButton, loading, disabled">
        <View style={{ height: 90 }}>
          <SemiButton label={label} />
        </View>
        <View style={{ height: 90 }}>
          <SemiButton label={label} loading />
        </View>
        <View style={{ height: 90 }}>
          <SemiButton label={label} disabled bottompadding={10} />
        </View>
      </Specimen>
    </>
  );
}
