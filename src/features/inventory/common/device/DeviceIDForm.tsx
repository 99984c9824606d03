/*
 * Lets the agent type a device's id and hands the text to the flow that asked for it.
 * `DeviceIdEntry` is the page itself: it holds the text and knows nothing of routes or asset
 * types. `DeviceIDForm` wraps it as a screen, adds the type and id that its opener supplied, and
 * fills in the default button title and way back. `openDeviceIDForm` pushes that screen with its
 * params.
 */
import { useState } from 'react';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { OutlinedTextInput } from '../../../../components/inputs/OutlinedTextInput';
import { CardTitle } from '../../../../components/layout/CardTitle';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { KefScrollView } from '../../../../components/lists/KefScrollView';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { wayOut } from '../../../../routing/wayOut';
import { FullWidthFooterButton } from '../../../../uikit/buttons/FullWidthFooterButton';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';
import { Padded } from '../pageSpacing';
import type { DeviceTextHandler } from './ScanDeviceQR';

interface DeviceIdEntryProps {
  title: string;
  inputTitle?: string;
  /**
   * Shown only along with `inputTitle`, as both belong to the same card title.
   */
  inputSubTitle?: string;
  /**
   * Also names the field for screen readers; without it `inputTitle` takes that part.
   */
  label?: string;
  buttonTitle: string;
  /** Gets the text as it was typed. */
  onSubmit: (deviceText: string) => void;
  /** The arrow and the back key. */
  onBack: () => void;
}

/** The page on which a device's id is typed. */
export const DeviceIdEntry = ({
  title,
  inputTitle,
  inputSubTitle,
  label,
  buttonTitle,
  onSubmit,
  onBack,
}: DeviceIdEntryProps) => {
  // Kept exactly as typed. The button is enabled from the first character on, so a single space
  // can be submitted and `onSubmit` has to cope with it.
  const [value, setValue] = useState('');
  // The page handles the back key here, and `ignoresBackKey` tells `TitledPage` to leave it alone,
  // so that one press doesn't step back twice.
  useOnTopBackHandler(() => void onBack());

  return (
    <TitledPage title={title} ignoresBackKey onBack={onBack}>
      <KefScrollView>
        <Padded style={{ gap: 16 }}>
          {inputTitle ? <CardTitle title={inputTitle} subTitle={inputSubTitle} /> : null}
          <OutlinedTextInput
            label={label}
            aria-label={label ?? inputTitle}
            autoCorrect={false}
            value={value}
            onChangeText={setValue}
          />
        </Padded>
      </KefScrollView>
      <FullWidthFooterButton
        buttonTitle={buttonTitle}
        disabled={!value}
        buttonPress={() => onSubmit(value)}
      />
    </TitledPage>
  );
};

export interface DeviceIDFormProps {
  title: string;
  inputTitle: string;
  inputSubTitle?: string;
  /**
   * Called with the typed text, then `assetType`, then `assetId`: the same order as for a scanned
   * label, so one handler can serve both ways of entry.
   */
  verifyBtnPress: DeviceTextHandler;
  /**
   * Undefined gives VERIFY, but an empty string is kept.
   */
  buttonTitle?: string;
  /** Without it, back leads to the audit. */
  onBackPress?: () => void;
  assetType?: string;
  assetId?: string;
}

/** Takes a device's id by hand for whichever flow opened it. */
export const DeviceIDForm = (props: DeviceIDFormProps) => {
  // Needed only for the default way back; a given `onBackPress` doesn't receive it.
  const life = useScreenLife();

  return (
    <DeviceIdEntry
      title={props.title}
      inputTitle={props.inputTitle}
      inputSubTitle={props.inputSubTitle}
      buttonTitle={props.buttonTitle ?? InventoryStrings.BOTTON_TEXT.VERIFY}
      onSubmit={(deviceText) => props.verifyBtnPress(deviceText, props.assetType, props.assetId)}
      onBack={props.onBackPress ?? (() => wayOut(life, ROUTE_KEYS.AuditInventory))}
    />
  );
};

/**
 * The params include callbacks, which a URL can't carry, so the flow that handles the text opens
 * the form from code.
 */
export const openDeviceIDForm = (params: DeviceIDFormProps): void =>
  NavigationHelper.push(ROUTE_KEYS.DeviceIDForm, params);
