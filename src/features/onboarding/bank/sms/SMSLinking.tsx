/*
 * Lists the supported banks, lets the merchant pick one and asks the service to send the linking
 * text for it. The banks live in the store: opening the screen requests newer ones, and typing
 * dispatches a search whose result is held there beside the full list. The typed text decides
 * which of the two lists is drawn, and the chosen bank's prefix is what the button finally sends.
 * Both ways back lead to the hub.
 */
import { useEffect, useState } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useOneAtATime } from '../../../../components/hooks/useOneAtATime';
import { Page } from '../../../../components/layout/Page';
import { GenericList } from '../../../../components/lists/GenericList';
import { AppConstants } from '../../../../constants/AppConstants';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { AppStore } from '../../../../store/AppStore';
import { useAppDispatch, useAppSelector, useIsRequestRunning } from '../../../../store/storeHooks';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { Button } from '../../../../uikit/buttons/FullWidthButton';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { readText } from '../../../../utils/read';
import { FormHeading, FormNote } from '../../formParts';
import { returnToHub } from '../../shared/leaveOnboarding';
import { useCurrentMerchant } from '../../storeReaders';
import { BankChoice, BankRow } from '../BankRow';
import { sendLinkSMS } from '../bankAccountActions';
import { getBankList, updateSearchBankList } from '../supportedBankActions';
import { BankSearchBar } from './BankSearchBar';

const { SMS } = AppConstants;

const Intro = styled.View`
  padding: 0 ${Spacing.S16}px ${Spacing.S16}px;
`;

const NoMatch = styled(FormNote)`
  padding: ${Spacing.S16}px;
  text-align: center;
`;

const Name = Body.L().Regular;
const Match = Body.L().Bold;

/** A bank that was found by its code shows plain. */
const BankName = ({ name, search }: { name: string; search: string }) => {
  // The first match counts, whatever its case. For "State Bank" and "ba" the start is 6, so "State
  // " comes before the match and "nk", from position 8, after it. An empty search is set to -1 by
  // hand, because indexOf would find an empty text at 0.
  const start = search ? name.toLowerCase().indexOf(search.toLowerCase()) : -1;
  return start < 0 ? (
    <Name>{name}</Name>
  ) : (
    <Name>
      {name.slice(0, start)}
      <Match>{search}</Match>
      {name.slice(start + search.length)}
    </Name>
  );
};

/** Has the service send the merchant the text by which a bank account is linked to the phone number. */
export const SMSLinking = () => {
  const dispatch = useAppDispatch();
  const life = useScreenLife();
  const { theme } = useThemeInComp();
  const { bankList, bankSearchList } = useAppSelector((state) => state.bankList);
  const { merchantId } = useCurrentMerchant();
  const isRequestRunning = useIsRequestRunning();
  // Set only by choosing a row. A search that hides the chosen bank leaves the choice in place,
  // and the button still sends it.
  const [bankCode, setBankCode] = useState('');
  const [search, setSearch] = useState('');
  const [isSending, run] = useOneAtATime();
  const goBack = () => returnToHub(life);
  useOnTopBackHandler(goBack);

  // The held banks are read from the store at this moment and not taken from the hook above. As a
  // dependency, bankList would start another request each time a list arrived. The "void" keeps
  // the effect from returning the dispatch result, which React would take for a cleanup function.
  useEffect(() => void dispatch(getBankList(AppStore.getState().bankList.bankList)), [dispatch]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list that arrives resets the store's search
  useEffect(() => void dispatch(updateSearchBankList(search)), [dispatch, search, bankList]);

  // The prefix serves as the bank's identity: it marks the chosen row, keys the row's content and
  // is the code that is sent. The list needs no other id.
  const renderBank = ({ item }: ListRenderItemInfo<unknown>) => {
    const prefix = readText(item, 'ifscPrefix');
    return (
      <BankChoice isChosen={prefix === bankCode} onChoose={() => setBankCode(prefix)}>
        <BankRow bankKey={prefix}>
          <BankName name={readText(item, 'name')} search={search} />
        </BankRow>
      </BankChoice>
    );
  };

  // The loader is shown only while no bank is held, so a list from earlier stays usable during the
  // request for newer ones. The button likewise ignores running requests until a bank is chosen;
  // from then on it shows each of them as loading. The note about an empty result appears only for
  // a search, not for a list that has yet to arrive.
  return (
    <Page>
      <RootAppBar title={SMS.TOP_HEADER} onBackPress={goBack} onClosePress={goBack} />
      <Intro>
        <FormHeading>{SMS.HEADER}</FormHeading>
        <FormNote>{SMS.TEXT}</FormNote>
      </Intro>
      <BankSearchBar text={search} onChange={setSearch} />
      <GenericList
        showLoader={bankList.length === 0 && isRequestRunning}
        data={search ? bankSearchList : bankList}
        renderItem={renderBank}
        ListEmptyComponent={search ? <NoMatch>No bank found for the search</NoMatch> : null}
        contentContainerStyle={{ paddingBottom: theme.n56 }}
      />
      <Button
        buttonDisabled={!bankCode}
        loading={isSending || (bankCode !== '' && isRequestRunning)}
        submit={() => run(() => dispatch(sendLinkSMS({ merchantId, bankCode, smsType: 'SMS' })))}
      >
        {SMS.BUTTON_TEXT}
      </Button>
    </Page>
  );
};
