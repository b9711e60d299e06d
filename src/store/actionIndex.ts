import { imActions } from '@/im/imActions';
import { imGroupActions } from '@/im/imGroupActions';
import { agentDetailActions } from './actions/agentDetailActions';
import { appActions } from './actions/appActions';
import { companyActions } from './actions/companyActions';
import { customerListActions } from './actions/customerListActions';
import { homeActions } from './actions/homeActions';
import { houseListActions } from './actions/houseListActions';
import { houseMapActions } from './actions/houseMapActions';
import { loginActions } from './actions/loginActions';
import { messageCategoryActions } from './actions/messageCategoryActions';
import { reportTabActions } from './actions/reportTabActions';
import { searchHouseActions } from './actions/searchHouseActions';

/** Every action creator under its own name, for screens that take them from one place. */
export const actionIndex = {
  ...appActions,
  ...searchHouseActions,
  ...loginActions,
  ...houseListActions,
  ...customerListActions,
  ...houseMapActions,
  ...imActions,
  ...imGroupActions,
  ...homeActions,
  ...agentDetailActions,
  ...messageCategoryActions,
  ...reportTabActions,
  ...companyActions,
};
