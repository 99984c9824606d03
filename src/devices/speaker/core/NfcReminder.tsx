import { useState } from 'react';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { TQConfig } from '../../../config/families/TQConfig';
import { readList, readRecord, readText } from '../../../utils/read';
import { NfcPopup } from '../../shared/plan/deviceFields';
import { SbDataStore } from './SbDataStore';

/** Reminds the agent once to deploy the device, at merchants of the tiers that the settings name. */
export const NfcReminder = () => {
  const [popup, setPopup] = useState({ isVisible: false, text: '', picture: '' });

  const checkNfcPopup = async () => {
    const config = readRecord(await TQConfig.clazz.getInstance().getConfig(), 'nfcPopupConfig');
    const tier = SbDataStore.getInstance().getMerchantTier();
    if (tier && readList(config, 'nfcPopupMerchantTiers').includes(tier)) {
      setPopup({
        isVisible: true,
        text: readText(config, 'nfcPopupText'),
        picture: readText(config, 'nfcPopupImage'),
      });
    }
  };
  useOnOpen(checkNfcPopup);

  return <NfcPopup {...popup} onProceed={() => setPopup({ ...popup, isVisible: false })} />;
};
