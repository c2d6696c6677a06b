import { I18n } from '#/i18n';

// As in the app, the texts are there before anything is drawn.
module.exports = I18n.load;
