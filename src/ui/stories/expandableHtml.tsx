import { ScrollView } from 'react-native';

import { mainTextColor } from '#/theme/colors';
import { HtmlText } from '../HtmlText/HtmlText';
import { ShowMore } from '../ShowMore';
import { naturePicture } from './samples';
import type { Kind } from './story';

const headings = [1, 2, 3, 4, 5].map(level => `<h${level} style="color:blue">Heading ${level}</h${level}>`);
const pictures = `<p><b>A picture</b></p><img src="${naturePicture}">`.repeat(3);

export const expandableHtml: Kind = {
  kind: 'ExpandableHtml',
  stories: {
    Basic: {
      layout: 'none',
      draw: ({ number }) => {
        const heightShrinked = number('Shrinked height', 300);
        return (
          <ScrollView bounces={false}>
            <ShowMore key={heightShrinked} heightShrinked={heightShrinked}>
              <HtmlText typography="body">{headings.join('') + pictures}</HtmlText>
            </ShowMore>
          </ScrollView>
        );
      },
    },
    Text: {
      layout: 'none',
      draw: ({ text }) => {
        const html = text('HTML', headings.join('') + pictures);
        return (
          <HtmlText key={html} typography="body" baseFontColor={mainTextColor()}>
            {html}
          </HtmlText>
        );
      },
    },
  },
};
