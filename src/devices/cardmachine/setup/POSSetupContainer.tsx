/*
 * Draws the page on which a store's card machines are set up, with one collapsible card per
 * terminal. The container creates the provider, hands its list request to useOnOpen and redraws
 * from the provider's observable state. Once the list is there, it goes down together with the
 * provider, whose actions are passed on as plain function props. A verification changes one
 * terminal in the provider's state, and the new list comes back down the same way. Which card is
 * open and whether the contacts show is local state of the inner component.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { Page } from '../../../components/layout/Page';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { FullScreenMessageView } from '../../../screens/common/shared/FullScreenMessageView';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { FullWidthFooterButton } from '../../../uikit/buttons/FullWidthFooterButton';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { ErrorComponent } from '../../../uikit/status/ErrorComponent';
import { Loader } from '../../../uikit/status/Loader';
import { H14PrimaryText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { useObservable } from '../../../utils/useObservable';
import { CollapsibleWidget } from './CollapsibleWidget';
import { ContactDetailModal } from './ContactDetailModal';
import type { PosListData } from './POSSetupProviderImpl';
import { POSSetupProviderImpl } from './POSSetupProviderImpl';
import { PosSetupTexts } from './PosSetupTexts';
import { StepContent } from './StepContent';

const ContactRow = styled(FlexRowAlignCenter)`
  gap: 12px;
  padding: 4px 4px 4px 16px;
`;

const ContactText = styled(H14PrimaryText)`
  flex: 1;
`;

/**
 * With 'handled', a tap on VERIFY while the number pad is open reaches the button at once; by
 * default the first tap would only close the keyboard.
 */
const Cards = styled.ScrollView.attrs({
  contentContainerStyle: { gap: 12, padding: 16, paddingTop: 4 },
  keyboardShouldPersistTaps: 'handled',
})``;

const POSSetup = ({ list, provider }: { list: PosListData; provider: POSSetupProviderImpl }) => {
  const { main } = useThemeInComp().theme.color;
  const [showsContacts, setShowsContacts] = useState(false);
  // Index of the open card, -1 for none. One number for the whole list keeps at most one card
  // open: with card 0 open, onExpand on the second card sets 1, and index 0 no longer matches.
  const [expanded, setExpanded] = useState(-1);
  // Stands below the hooks, because React needs the same hooks in the same order on each render.
  // Verification marks terminals but never removes them, so this view appears only when the loaded
  // list itself is empty.
  if (list.terminals.length === 0)
    return (
      <FullScreenMessageView
        messageType={AppConstants.MSG_TYPE.SUCCESS}
        successText={PosSetupTexts.ALL_DONE}
        autoRedirect={false}
        noBottomBtn
      />
    );
  return (
    <>
      <ContactRow>
        <SvgIcon svg={IconRegistry.Call} fill={main.secondary} />
        <ContactText>{PosSetupTexts.ZQ_CONTACT}</ContactText>
        <IconButton
          label={PosSetupTexts.CONTACT}
          svg={IconRegistry.Info}
          color={main.secondary}
          onPress={() => setShowsContacts(true)}
        />
      </ContactRow>
      <Cards>
        {list.terminals.map((terminal, index) => (
          <CollapsibleWidget
            key={terminal.zqTerminalId}
            title={`Setup POS ${index + 1}`}
            isExpanded={index === expanded}
            onExpand={() => setExpanded(index)}
          >
            <StepContent
              posData={terminal}
              merchantId={list.merchantId}
              storeId={list.storeId}
              verifyTransaction={provider.verifyTransaction}
            />
          </CollapsibleWidget>
        ))}
      </Cards>
      <FullWidthFooterButton buttonTitle={PosSetupTexts.DONE} buttonPress={provider.doneTask} />
      <ContactDetailModal contacts={list} isVisible={showsContacts} onClose={() => setShowsContacts(false)} />
    </>
  );
};

/** A task's step: each card machine of the store is connected to the merchant's billing system, and tried once. */
export const POSSetupContainer = () => {
  const provider = useDataProvider((life) => new POSSetupProviderImpl(life));
  const { isLoading, list } = useObservable(provider.state);
  // The method can be handed over bare, as verifyTransaction and doneTask are further up, because
  // the provider declares all three as arrow functions that keep their `this`.
  useOnOpen(provider.fecthPosList);
  // Without an entity nothing is requested and isLoading stays true, so a loader alone would turn
  // for good; the error component takes its place.
  const pending = provider.entity ? <Loader /> : <ErrorComponent extraMsg={PosSetupTexts.NO_TASK_ENTITY} />;
  return (
    <Page>
      <RootAppBar title={PosSetupTexts.POS_TITLE} hideClose />
      {isLoading ? pending : list && <POSSetup list={list} provider={provider} />}
    </Page>
  );
};
