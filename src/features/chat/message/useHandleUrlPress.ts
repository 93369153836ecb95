import { Keyboard } from 'react-native';
import { webAddress } from '@/i18n/addresses';
import { useOpenAppLink } from '@/navigation';
import { openOutside } from '@/platform/browser';
import { shortLinkAddress, webHost } from '@/platform/settings';

const own = ['stackory:/', webHost, webAddress, shortLinkAddress];

/** Opens a link of a message. One that the app itself shares leads to its screen, as it does from outside. */
export function useHandleUrlPress(): (url: string) => void {
  const openAppLink = useOpenAppLink();
  return (url) => {
    Keyboard.dismiss();
    if (own.some((address) => url.startsWith(`${address}/`))) openAppLink(url.replace(webHost, webAddress));
    else openOutside(url);
  };
}
