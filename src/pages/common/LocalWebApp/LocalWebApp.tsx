import { useState } from 'react';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { WebFrame } from '@/component/shared/page/WebFrame';
import { NavigationService } from '@/core/NavigationService';
import { isPackaged, webAppAddress } from './webAppAddress';

/** The web app that is packaged with this one. It fills the screen and draws its own header. */
export default function LocalWebApp() {
  const [url] = useState(webAppAddress);
  return (
    <WatermarkContainer>
      <WebFrame
        url={url}
        isOwn={isPackaged}
        onMessage={({ data }) => data === 'LOGIN_OUT' && NavigationService.resetToLoginPage()}
      />
    </WatermarkContainer>
  );
}
