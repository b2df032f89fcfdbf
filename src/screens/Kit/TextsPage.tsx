import { View } from 'react-native';
import { AutoSizeTitle } from '@/components/common/AutoSizeTitle';
import { HtmlSections } from '@/components/common/HtmlSections';
import { HtmlText } from '@/components/common/HtmlText';
import { IconText } from '@/components/common/IconText';
import { RoundedText } from '@/components/common/RoundedText';
import { RoundedTextIcon } from '@/components/common/RoundedTextIcon';
import { RowText } from '@/components/common/RowText';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { TooltipText } from '@/components/common/TooltipText';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

const row = { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 15 } as const;

const rich = (title: string, sentence: string) =>
  `<h2>${title}</h2><p>${sentence} <a href="https://quorvel.example">${title}</a></p>
   <ul><li>${sentence}</li><li>${title}<ul><li>${title}</li></ul></li></ul>
   <ol><li>${sentence}</li><li>${title}</li></ol>
   <table><tr><th>${title}</th><th>24 W</th></tr><tr><td>${title}</td><td>${sentence}</td></tr></table>
   <blockquote>${sentence}</blockquote><hr><img src="/favicon.ico" width="900">`;

export function TextsPage({ title, sentence, name, label }: Samples) {
  return (
    <>
      <Specimen name="Title: as it is, shrunk to one line, by its longest word">
        <Title label={title} />
        <Title label={title} adjustsFontSizeToFit color={colors.challenge} />
        <AutoSizeTitle key={title} label={title} />
      </Specimen>
      <Specimen name="TwoColorsTitle">
        <TwoColorsTitle
          level={2}
          firstConfig={{ text: title, style: { color: colors.profil } }}
          secondConfig={{ text: ` ${label}`, style: { color: colors.challenge } }}
        />
      </Specimen>
      <Specimen name="Text: plain, with a link, shrunk to one line, cut at one line">
        <Text>{sentence}</Text>
        <Text>
          {sentence}{' '}
          <Text onPress={() => {}} style={{ fontFamily: fonts.gilroy.bold }}>
            {label}
          </Text>
        </Text>
        <Text oneLine>
          {name}, {title}
        </Text>
        <Text oneLine fit={false}>{`${sentence} ${sentence}`}</Text>
      </Specimen>
      <Specimen name="HtmlText: bold words, Markdown, HTML with a script and a style">
        <HtmlText format="markdown">{`${label} **${name}**`}</HtmlText>
        <HtmlText format="markdown">{`## ${title}\n\n- ${label}\n- *${name}*\n\n[${label}](https://quorvel.example)`}</HtmlText>
        <HtmlText format="html">
          {`<h3>${title}</h3><p onclick="alert(1)" style="color:red">${sentence}<script>alert(1)</script> <b>${name}</b></p>`}
        </HtmlText>
      </Specimen>
      <Specimen name="HtmlText: lists, a table, a picture, on a company's colour" dark>
        <HtmlText format="html" style={{ color: colors.white }}>
          {rich(title, sentence)}
        </HtmlText>
      </Specimen>
      <Specimen name="HtmlSections">
        <HtmlSections
          sections={[
            { title, content: `<p>${sentence}</p>` },
            { title: label, content: `<ul><li>${sentence}</li></ul>` },
          ]}
        />
      </Specimen>
      <Specimen name="IconText: icon last, icon first, with a picture">
        <IconText label={label} name="calendar" size={16} />
        <IconText label={label} name="clock" size={16} iconStart />
        <IconText label={12} source={pictures.battles.crown} size={30} fontsize={18} iconStart />
      </Specimen>
      <Specimen name="RoundedText, RoundedTextIcon" dark>
        <View style={row}>
          <RoundedText backgroundColor={colors.defi} color={colors.profil}>
            1 250 XP
          </RoundedText>
          <RoundedText size={34} backgroundColor={colors.live} withFilter nopadding>
            7
          </RoundedText>
          <RoundedTextIcon
            size={70}
            backgroundColor={colors.white}
            color={colors.profil}
            fontSize={16}
            source={pictures.battles.crown}
          >
            12
          </RoundedTextIcon>
        </View>
      </Specimen>
      <Specimen name="TooltipText">
        <TooltipText backgroundColor={colors.profil}>{sentence}</TooltipText>
      </Specimen>
      <Specimen name="RowText">
        <RowText data={[{ name: label, content: `${sentence}<br />${name}` }, { name: title }]} />
      </Specimen>
    </>
  );
}
