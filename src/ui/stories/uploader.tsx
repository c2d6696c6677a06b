import { useEffect, useRef, useState } from 'react';

import { Uploader, type UploaderStatus } from '../Uploader';
import type { Kind } from './story';

function Example({ disabled, filename }: { disabled: boolean; filename: string }) {
  const [uploaderStatus, setStatus] = useState<UploaderStatus>({ status: 'INIT' });
  const upload = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(upload.current), []);
  const reset = () => {
    clearTimeout(upload.current);
    setStatus({ status: 'INIT' });
  };
  return (
    <Uploader
      uploaderStatus={uploaderStatus}
      disabled={disabled}
      onPressUpload={() => {
        setStatus({ status: 'IN_PROGRESS', filename });
        upload.current = setTimeout(setStatus, 2000, { status: 'COMPLETED', filename });
      }}
      onPressAbort={reset}
      onPressDelete={reset}
    />
  );
}

export const uploader: Kind = {
  kind: 'Uploader',
  stories: {
    Basic: {
      draw: ({ boolean, text }) => (
        <Example disabled={boolean('Disabled', false)} filename={text('File name', 'test.jpg')} />
      ),
    },
  },
};
