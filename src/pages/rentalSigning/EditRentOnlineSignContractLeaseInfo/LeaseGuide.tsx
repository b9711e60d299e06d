/*
 * Shows the signing guide until a false is stored in the user's cache, which both closing it and
 * leaving the page do.
 */
import { useEffect, useState } from 'react';
import { UserCache } from '@/core/UserCache';
import { SigningGuide } from '../parts/SigningGuide';

const KEY = 'isShowPreviewContractGuide';

/** Points at the button that makes the contract, once for each user. */
export function LeaseGuide() {
  // Nothing stored means not seen yet; only false hides it.
  const [featureHighlightVisible, setVisible] = useState(() => UserCache.get<boolean>(KEY) !== false);
  useEffect(() => () => UserCache.save(KEY, false), []);
  if (!featureHighlightVisible) return null;
  const closeFeatureHighlight = () => {
    UserCache.save(KEY, false);
    setVisible(false);
  };
  return (
    <SigningGuide
      text={'填写完成后\n点击这里生成合同'}
      buttonText="预览/生成合同"
      roomBefore={1.1}
      onClose={closeFeatureHighlight}
    />
  );
}
