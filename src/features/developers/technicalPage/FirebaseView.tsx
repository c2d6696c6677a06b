import { useState } from 'react';
import { useDispatch } from 'react-redux';

import * as companion from '#/core/appConfig/companionActions';
import { Action, DevProjectToggle, Field, Heading, ResultPanel, SeparatorView } from './parts';
import { useResult } from './useResult';

/** The filters that the companion service keeps for each address. */
export function FirebaseView({ loading }: { loading: boolean }) {
  const dispatch = useDispatch();
  const [urlDomain, setUrlDomain] = useState('');
  const [unwanted, setUnwanted] = useState('');
  const { whenDone, whenRead, text, hasApiLink } = useResult();
  const domainField = (use: string) => (
    <Field
      label="Type the url_domain here"
      accessibilityLabel={`url_domain to ${use}`}
      text={urlDomain}
      onChangeText={setUrlDomain}
    />
  );
  const create = () =>
    dispatch(companion.createFilter(urlDomain, unwanted.replace(/\s/g, '').split(','), whenDone));
  return (
    <>
      <Heading big="Firebase" small="Subsection 1" />
      <Action
        label="Initialize"
        loading={loading}
        onPress={() => dispatch(companion.initializeFilterCollection(whenDone))}
      />
      <SeparatorView />
      {domainField('create')}
      <Field
        label="Type unwanted_filters here, separated by , (comma)"
        text={unwanted}
        onChangeText={setUnwanted}
      />
      <Action label="Create" loading={loading} onPress={create} />
      <SeparatorView />
      {domainField('read')}
      <Action
        label="Read"
        loading={loading}
        onPress={() => dispatch(companion.getFilterByUrlDomain(urlDomain, whenRead))}
      />
      <SeparatorView />
      <Action
        label="Read all"
        loading={loading}
        onPress={() => dispatch(companion.getAllFilters(whenRead))}
      />
      <SeparatorView />
      {domainField('delete')}
      <Action
        label="Delete"
        loading={loading}
        onPress={() => dispatch(companion.deleteFilter(urlDomain, whenDone))}
      />
      <SeparatorView />
      <DevProjectToggle />
      <SeparatorView />
      <ResultPanel heading="Subsection 2 - Result" text={text} hasApiLink={hasApiLink} />
    </>
  );
}
