import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Button } from '@/components/common/Button';
import { Text } from '@/components/common/Text';
import { useShare } from '@/components/common/useShare';
import { PDFReader } from '@/components/Pdf/PDFReader';
import { PictureModal } from '@/components/Picture/PictureModal';
import { WebPage } from '@/components/Web/WebPage';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';
import { samplePdf } from './samplePdf';
import { type Samples, texts } from './samples';

const broken = 'data:application/pdf;base64,bm90IGEgUERG';

const newsletter = (words: string) =>
  `<h2>${words}</h2><a href="https://quorvel.example/rank">${words}</a>
   <script>document.title = 'stolen'; parent.document.title = 'stolen'</script>
   <img src="missing" onerror="parent.document.title = 'stolen'" alt="">`;

export function SharedPage({ label, title, sentence }: Samples) {
  const { share, isCopied } = useShare();
  const [link, setLink] = useState('');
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
            <PDFReader label={title} source={source} onClose={() => {}} onShare={() => {}} />
          </View>
        ))}
      </Specimen>
      <Specimen name="useShare: copies where there is no share sheet">
        <Button
          icon="share"
          label={isCopied ? '✓' : title}
          onPress={() => share({ title, message: sentence })}
        />
      </Specimen>
      <Specimen name="WebPage: a text that runs nothing, a page">
        <View style={styles.text}>
          <WebPage
            label={title}
            content={{ html: newsletter(label) }}
            takeLink={(address) => {
              setLink(address);
              return true;
            }}
          />
        </View>
        <Text>{link}</Text>
        <View style={styles.text}>
          <WebPage label={label} content={{ address: 'https://quorvel.example' }} />
        </View>
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  text: { borderColor: colors.silver, borderWidth: 1, height: 200 },
  phone: { borderColor: colors.silver, borderWidth: 1, height: 560 },
});
