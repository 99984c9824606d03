/*
 * Shows the sector whose id is selected in the store, with its agents, its attributes and its
 * merchant total. The outer screen starts both requests when it opens or the id changes, and the
 * content reads the results from the same store slice. Only the failure of the count is kept
 * locally and passed down as a prop. Leaving goes through one function for both the app bar and
 * the system's back button, and it also clears the slice.
 */
import { memo, useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { GreyPage, OutlinedCard } from '../../../components/layout/cardStyles';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { toastFailure } from '../../../errors/getErrorMsg';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { useAppDispatch, useAppSelector, useIsRequestRunning } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { H16PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { openSectorReport } from '../report/sectorReportActions';
import {
  clearSectorDetail,
  getSectorDetail,
  getSectorMerchantList,
} from '../shared/actions/sectorDetailActions';
import { EmbeddedScanner, ScanButton } from '../shared/EmbeddedScanner';
import { SectorAgents, SectorAttributes } from './sectorCards';

const Content = styled(Flex1)`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S12}px;
`;

const MerchantRow = styled(OutlinedCard)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${Spacing.S4}px 0 ${Spacing.S4}px ${Spacing.S12}px;
`;

/** Not drawn again as the scanner above it opens and closes. */
const SectorContent = memo(({ hasCountFailed }: { hasCountFailed: boolean }) => {
  const dispatch = useAppDispatch();
  const sector = useAppSelector(({ sectorDetail }) => sectorDetail);
  // While this is true the loader replaces the whole content, so figures of an earlier sector are
  // not shown during loading.
  const isLoading = useIsRequestRunning();
  const sectorId = sector.selectedSectorId;
  if (isLoading) return <Loader />;
  // After a failed count the number is left out, since the total in the store does not belong to
  // an answer. "View all" replaces this screen, so going back from the merchant list does not
  // return here.
  return (
    <Content>
      <SectorAgents users={sector.currentSectorUsers} />
      <SectorAttributes
        sectorId={sectorId}
        attributes={sector.currentSectorDetail}
        onMap={() => dispatch(openSectorReport(sectorId, ROUTERS.SectorDetail))}
      />
      <MerchantRow>
        <H16PrimaryBoldText>
          {hasCountFailed ? 'Merchants' : `${sector.totalSectorMerchants} Merchants`}
        </H16PrimaryBoldText>
        <Button
          type={ButtonTypes.link}
          height={44}
          text={AppConstants.VIEW_ALL}
          onPress={() => NavigationHelper.replace(ROUTERS.MerchantListing)}
        />
      </MerchantRow>
    </Content>
  );
});
// The arrow function inside memo has no name of its own for React's developer tools to show.
SectorContent.displayName = 'SectorContent';

/** One sector: who works it, what is known of it, and the ways to its merchants and its map. */
export const SectorDetail = () => {
  const life = useScreenLife();
  const dispatch = useAppDispatch();
  const sectorId = useAppSelector(({ sectorDetail }) => sectorDetail.selectedSectorId);
  const parentScreen = useAppSelector(({ sectorDetail }) => sectorDetail.parentScreen);
  const [isScannerOpen, setScannerOpen] = useState(false);
  const [hasCountFailed, setCountFailed] = useState(false);

  useEffect(() => {
    // Leaving clears the id while the screen is still drawn.
    if (!life.isOpen) return;
    // An empty id asks for no detail.
    if (sectorId) void dispatch(getSectorDetail(sectorId));
    // A failure belongs to one sector, so it is reset before the next count is requested.
    setCountFailed(false);
    // Only the total is shown.
    void dispatch(
      getSectorMerchantList({ pageNo: 1, pageSize: 20, sectorId }, (success, errorText) => {
        // An answer that comes after the screen has closed must neither set state nor raise a
        // toast on the screen that follows.
        if (success || !life.isOpen) return;
        setCountFailed(true);
        toastFailure(undefined, errorText);
      }),
    );
  }, [dispatch, life, sectorId]);

  // The way out is taken first and the slice is cleared after it. Clearing empties the id, which
  // runs the effect again, and that run stops at the check of life.isOpen. In the opposite order
  // the screen would lose its sector before it begins to close.
  const goBack = () => {
    wayOut(life, parentScreen);
    dispatch(clearSectorDetail());
  };
  useOnTopBackHandler(goBack);

  return (
    <GreyPage>
      <RootAppBar
        title={AppConstants.SECTOR_DETAILS}
        onBackPress={goBack}
        hideClose
        rightComponent={<ScanButton onPress={() => setScannerOpen(true)} />}
      />
      <SectorContent hasCountFailed={hasCountFailed} />
      <EmbeddedScanner isOpen={isScannerOpen} setOpen={setScannerOpen} />
    </GreyPage>
  );
};
