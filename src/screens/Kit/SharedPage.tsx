import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { PDFReader } from '@/components/Pdf/PDFReader';
import { PictureModal } from '@/components/Picture/PictureModal';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';
import { samplePdf } from './samplePdf';
import { type Samples, texts } from './samples';

const broken = 'data:application/pdf;base64,bm90IGEgUERG';

export function SharedPage({ label }: Samples) {
  const [isPicking, setIsPicking] = useState(false);
  const [picture, setPicture] = useState<string | null>(null);
  return (
    <>
      <Specimen name="PictureModal">
        <Avatar size={90} source={picture} label={label} onPress={() => setIsPicking(true)} />
        <PictureModal
          isVisible={isPicking}
          onClose={() => setIsPicking(false)}
          onPictureEdit={({ uri }) => setPicture(uri)}
        />
      </Specimen>
      <Specimen name="PDFReader: a document, a broken file">
        {[samplePdf(texts.short.sentence), broken].map((source) => (
          <View key={source} style={styles.phone}>
            <PDFReader source={source} onClose={() => {}} onShare={() => {}} />
          </View>
        ))}
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  phone: { borderColor: colors.silver, borderWidth: 1, height: 560 },
});
