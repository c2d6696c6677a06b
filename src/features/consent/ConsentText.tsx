import { HtmlText } from '#/ui/HtmlText/HtmlText';

/** What the platform's editor leaves for an empty line. */
const EMPTY_PARAGRAPH = '<p><br /></p>';
const withoutGaps = (html: string) => html.replaceAll(EMPTY_PARAGRAPH, '');

/** A policy or terms, as the company has written them. */
export const ConsentText = ({ header, body }: { header?: string; body: string }) => (
  <>
    {!!header && <HtmlText typography="body_semibold">{withoutGaps(header)}</HtmlText>}
    {!!body && <HtmlText typography="body">{withoutGaps(body)}</HtmlText>}
  </>
);
