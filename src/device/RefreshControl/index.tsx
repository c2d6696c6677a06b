import { RefreshControl as Native } from 'react-native';

import type { RefreshControl as Contract } from './contract';

export const RefreshControl: Contract = props => <Native {...props} />;
