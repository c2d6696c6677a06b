import { Linking } from 'react-native';

import { isAnswer, type Links } from './contract';

export const links: Links = {
  async first() {
    const link = await Linking.getInitialURL();
    return link && !isAnswer(link) ? link : undefined;
  },
  onLink(listener) {
    Linking.addEventListener('url', ({ url }) => {
      if (!isAnswer(url)) listener(url);
    });
  },
};
