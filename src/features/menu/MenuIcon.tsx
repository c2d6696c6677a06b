import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect } from 'react';

import { fonts } from '#/device/fonts';

/** The platform names the icons of its menu after an older set of the same design. */
const NEW_NAMES: Record<string, keyof typeof MaterialCommunityIcons.glyphMap> = {
  accounts: 'account-group',
  assignment: 'clipboard-text',
  'collection-bookmark': 'bookmark-multiple',
  'collection-image': 'image-multiple',
  'collection-text': 'text-box-multiple',
  'collection-video': 'play-box-multiple',
  comments: 'comment-multiple',
  edit: 'pencil',
  'graduation-cap': 'school',
  info: 'information',
  search: 'magnify',
  settings: 'cog',
  'shopping-basket': 'basket',
  'shopping-cart': 'cart',
  time: 'clock',
};

const isKnown = (name: string): name is keyof typeof MaterialCommunityIcons.glyphMap =>
  Object.hasOwn(MaterialCommunityIcons.glyphMap, name);

export function MenuIcon({ name, color }: { name: string; color: string }) {
  useEffect(() => {
    for (const [family, file] of Object.entries(MaterialCommunityIcons.font)) fonts.insistOn(family, file);
  }, []);
  return (
    <MaterialCommunityIcons
      name={NEW_NAMES[name] ?? (isKnown(name) ? name : 'file-document-outline')}
      size={24}
      color={color}
    />
  );
}
