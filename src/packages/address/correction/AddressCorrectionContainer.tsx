/*
 * Draws the address form and hands each gesture to its provider. The provider's state holds the
 * fields, so typed text goes out through changeText and comes back as a new value for the inputs.
 * A pinned address, when the scene has one, adds a card above the form from which the agent can go
 * back to the map. AddressScene wraps it all and gets the failure flag and the retry handler.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { OutlinedTextInput } from '../../../components/inputs/OutlinedTextInput';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { FullWidthFooterButton } from '../../../uikit/buttons/FullWidthFooterButton';
import { NoteText } from '../../../uikit/text/NoteText';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { useObservable } from '../../../utils/useObservable';
import { translate } from '../../shared/texts/translate';
import { AddressScene } from '../AddressScene';
import type { AddressSceneProps, GeocodedAddress } from '../addressRecords';
import { MapAddressData } from '../MapAddressData';
import type { AddressFormConfig } from '../shared/addressHost';
import type { AddressField } from './AddressCorrectionProviderImpl';
import { AddressCorrectionProviderImpl } from './AddressCorrectionProviderImpl';

const Fields = styled.View`
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S16}px;
`;

interface AddressCorrectionProps {
  provider: AddressCorrectionProviderImpl;
  fields: readonly AddressField[];
  config: AddressFormConfig;
  /**
   * Set when the map screen opened this form. It is absent when the form came straight after the
   * init call, and then no card is drawn.
   */
  pinnedAddress?: GeocodedAddress;
}

/**
 * The label is both the list key and the name passed to changeText, so two parts with one label
 * would clash as keys and change together. A single field in error disables the footer button.
 */
const AddressCorrection = ({ provider, fields, config, pinnedAddress }: AddressCorrectionProps) => {
  const { theme } = useThemeInComp();
  return (
    <>
      {pinnedAddress ? (
        <MapAddressData address={pinnedAddress} editMap editMapClick={provider.editMapClick} />
      ) : null}
      <KefScrollView>
        <Fields>
          {fields.map(({ part, value, error, isLocked }) => (
            <OutlinedTextInput
              key={part.label}
              label={part.label}
              placeholder={part.placeholder}
              multiline={part.multiline}
              autoFocus={part.autoFocus}
              value={value}
              disabled={isLocked}
              errorState={{ error, errorMsg: part.errorMsg }}
              onChangeText={(text) => provider.changeText(part.label, text)}
            />
          ))}
        </Fields>
        {config.footerNote ? (
          <NoteText
            title={translate('addressCollection.note')}
            text={config.footerNote}
            bgColor={theme.color.tag.bgProgress}
          />
        ) : null}
      </KefScrollView>
      <FullWidthFooterButton
        buttonTitle={config.buttonTitle}
        disabled={fields.some(({ error }) => error)}
        buttonPress={provider.addressCorrectionContinue}
      />
    </>
  );
};

/** The form in which the agent corrects a store's address. */
export const AddressCorrectionContainer = (scene: AddressSceneProps) => {
  // editMapClick and addressCorrectionContinue are handed on as bare references. They keep their
  // provider because they are arrow-function fields; as ordinary methods they would lose `this`.
  const provider = useDataProvider((life) => new AddressCorrectionProviderImpl(life, scene));
  const { fields, hasFailed } = useObservable(provider.state);
  return (
    <AddressScene scene={scene} hasFailed={hasFailed} onRetry={provider.fireRetryEvent}>
      <AddressCorrection
        provider={provider}
        fields={fields}
        config={scene.workFlowData.config}
        pinnedAddress={scene.pinnedAddress}
      />
    </AddressScene>
  );
};
