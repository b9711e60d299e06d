import { useAppSelector } from '@/store/appStore';
import { useScreenCode } from '../screenLoader';

/** The service's button stays away from chats, the sign-in and the launch page. */
export function CustomerService() {
  const isAway = useAppSelector(({ app, im }) => app.isLoginSwiper || Boolean(im.sessionInfo.conversationId));
  return isAway ? null : <Loaded />;
}

const code = () => import('./CustomerServiceFloat');

function Loaded() {
  const Float = useScreenCode(code);
  return Float && <Float />;
}
