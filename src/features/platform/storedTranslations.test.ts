import { storedTranslations, storeTranslations } from './storedTranslations';

test('a text that the platform leaves out costs none of the others', () => {
  const sent = JSON.parse('{ "app": null, "standard": { "Enroll": null, "Cancel": "Stop" } }');
  storeTranslations('learn.example', 'en', sent);
  expect(storedTranslations('learn.example', 'en')).toEqual({ standard: { Enroll: '', Cancel: 'Stop' } });
});
