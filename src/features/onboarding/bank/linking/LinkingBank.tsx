/*
 * Shows the linked bank accounts held in the store and lets the merchant settle into one of them
 * or ask for daily settlement instead. A LinkingBankProvider made for the screen holds the choice,
 * the progress flags and the last error, while the accounts themselves come from the store, so the
 * two are read through separate hooks. Mounting the provider empties the stored list and starts
 * the read. Rows and the checkbox then call back into the provider, whose new state redraws them
 * and decides whether the button can be pressed. With no accounts to show, an explanation and two
 * other actions take their place.
 */
import { useLayoutEffect } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { useWindowDimensions, View } from 'react-native';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { Page } from '../../../../components/layout/Page';
import { EmptyState } from '../../../../components/lists/EmptyState';
import { GenericList } from '../../../../components/lists/GenericList';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import { useAppDispatch, useAppSelector } from '../../../../store/storeHooks';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { FooterButton } from '../../../../uikit/buttons/FooterButton';
import { Button } from '../../../../uikit/buttons/FullWidthButton';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../../uikit/status/Loader';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { FormNote } from '../../formParts';
import { BankAccountRow, BankChoice } from '../BankRow';
import { LinkingBankProvider } from './LinkingBankProvider';

const { BANK_LINKING } = AppConstants;

/** The screen is left only forward. */
const stay = (): true => true;

const Settlement = styled(OpacityTouchable)`
  padding: ${Spacing.S16}px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.medium};
`;

const SettlementTitle = styled(Body.L().Bold)`
  flex: 1;
`;

/**
 * Holds no state of its own: the tick follows isOn, and a press only reports to the provider.
 * Ticking it clears the chosen account there, so the tick and a chosen row are not shown together.
 */
const DailySettlement = ({ isOn, onToggle }: { isOn: boolean; onToggle: () => void }) => {
  const { icon } = useThemeInComp().theme.color;
  return (
    <Settlement accessibilityRole="checkbox" aria-checked={isOn} onPress={onToggle}>
      <FlexRowAlignCenter>
        <SettlementTitle>Enable Daily Settlements</SettlementTitle>
        <SvgIcon
          svg={isOn ? IconRegistry.RectangularCheckedBlue : IconRegistry.RectangularUnchecked}
          fill={isOn ? icon.secondary : icon.mediumLite}
        />
      </FlexRowAlignCenter>
      <FormNote>The merchant will receive a single settlement at the end of each day.</FormNote>
    </Settlement>
  );
};

/**
 * Tells three cases apart. An empty error means that no read has failed, so the plain "no bank"
 * text is shown. The message for USER_NOT_REGISTERED gets a text about the bank the merchant
 * picked. Other messages are shown as they are, without a title.
 */
const NoAccounts = ({ error, bankCode }: { error: string; bankCode: string }) => {
  const url = AppConstants.IMAGE_URL.NO_BANKS;
  if (!error)
    return <EmptyState url={url} title={BANK_LINKING.NO_BANK_FOUND} text={BANK_LINKING.NO_BANK_FOUND_TEXT} />;
  // The provider keeps the message and not the code, so the case is recognised by comparing texts.
  // Both sides must go on coming from the same message table, or this branch would swallow the
  // unregistered case too.
  if (error !== getConfigErrorCodeMessage('USER_NOT_REGISTERED'))
    return <EmptyState url={url} text={error} />;
  // A function is passed because replace gives "$" sequences in a replacement string a special
  // meaning. With bankCode "ABCD" the placeholder becomes "ABCD"; with an empty code the function
  // hands back the placeholder, and the text stays unchanged.
  const text = BANK_LINKING.NO_LINK_FOUND.replace('<BANK CODE>', (placeholder) => bankCode || placeholder);
  return <EmptyState url={url} title={BANK_LINKING.NO_BANK_FOUND} text={text} />;
};

/** Makes one of the accounts linked to the merchant's phone number the one that the store is settled into. */
export const LinkingBank = (params: { bankCodeSelected?: string }) => {
  const dispatch = useAppDispatch();
  const provider = useDataProvider((life) => new LinkingBankProvider(life, dispatch));
  const { linkedBank, enableDailySettlement, isReading, isLinking, success, error } = useObservable(
    provider.state,
  );
  // Read from the store and not from the provider's state, since the request action puts the list
  // there. An account that arrives therefore redraws the screen without passing through the
  // provider.
  const accounts = useAppSelector((state) => state.currentMerchantbankLinkedList);
  const { height } = useWindowDimensions();
  const { theme } = useThemeInComp();
  // Before the first picture, which would show the last merchant's accounts.
  useLayoutEffect(() => provider.mount(), [provider]);
  useOnTopBackHandler(stay);

  // The result depends on linkedBank as well as on the item. That is why linkedBank is also given
  // to the list as extraData: the data array stays the same when only the choice changes.
  const renderAccount = ({ item }: ListRenderItemInfo<unknown>) => {
    const accountId = readText(item, 'accountId');
    return (
      <BankChoice isChosen={accountId === linkedBank} onChoose={() => provider.handleLinkedBank(accountId)}>
        <BankAccountRow account={item} />
      </BankChoice>
    );
  };

  // The number of accounts alone picks the branch, so a failed read is explained only while the
  // list is empty. In the first branch the list gets half the window's height, which leaves room
  // for the checkbox and the button. Proceeding needs an account or the daily settlement; after a
  // success the button gives way to one without a submit action.
  const content =
    accounts.length > 0 ? (
      <>
        <View style={{ height: height / 2 }}>
          <GenericList data={accounts} extraData={linkedBank} renderItem={renderAccount} />
        </View>
        <DailySettlement isOn={enableDailySettlement} onToggle={provider.toggleDailySettlement} />
        {success ? (
          <Button complete>
            {`${BANK_LINKING.LINKING_SUCCESSFUL}    `}
            <SvgIcon svg={IconRegistry.CheckboxChecked} fill={theme.color.icon.lite} width={16} height={16} />
          </Button>
        ) : (
          <Button
            loading={isLinking}
            buttonDisabled={!linkedBank && !enableDailySettlement}
            submit={provider.submitLinkBank}
          >
            {AppConstants.BUTTON_PROCEED}
          </Button>
        )}
      </>
    ) : (
      <>
        <NoAccounts error={error} bankCode={readText(params, 'bankCodeSelected')} />
        <FooterButton
          leftButtonTitle={BANK_LINKING.ADD_ACCOUNT}
          leftButtonPress={provider.addAccount}
          rightButtonTitle={BANK_LINKING.REFRESH}
          rightButtonPress={provider.getLinkedBankList}
        />
      </>
    );

  // While a read runs the loader replaces the whole content, so no account can be chosen and no
  // second refresh pressed until it ends.
  return (
    <Page>
      <RootAppBar title="Linking Bank" onBackPress={stay} onClosePress={stay} />
      {isReading ? <Loader /> : content}
    </Page>
  );
};
