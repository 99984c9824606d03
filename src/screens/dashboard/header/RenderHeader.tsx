/*
 * Builds the dashboard's top bar: an optional menu button on the left, the title, and on the right
 * help, scanner, search and the notification bell. The props decide which optional buttons appear
 * and whether the buttons react. Help, scanner and search presses go to a provider that holds the
 * store's dispatch, while the menu press goes straight to the caller.
 */
import { memo } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useAppDispatch } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { type SvgDrawing, SvgIcon } from '../../../uikit/images/SvgIcon';
import { Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { DebouncedTouchable, OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { NotificationWidget } from './NotificationWidget';
import { RenderHeaderProviderImpl } from './RenderHeaderProviderImpl';

/** How far around an icon a press still counts. */
const REACH = 12;

/** As far apart as the title allows on the narrowest phones. */
const Actions = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${({ theme }) => theme.n18}px;
`;

/** Smaller than other screens' titles: it shares the bar with five buttons. */
const Title = styled(Heading.H4().Bold)`
  color: ${Color.Text.lite};
`;

interface HeaderIconProps {
  svg: SvgDrawing;
}

/**
 * The hook is called inside the attribute, yet on each render and without a condition, as React's
 * rules for hooks demand.
 */
const HeaderIcon = ({ svg }: HeaderIconProps) => (
  <SvgIcon svg={svg} fill={useThemeInComp().theme.color.background.lite} />
);

interface RenderHeaderProps {
  /**
   * Without it the left side is empty and `onOpenDrawer` has no button to call it.
   */
  showDrawer: boolean;
  showHelpSection: boolean;
  /**
   * Called with `true` when the scan button is pressed; the owner of the scanner does the opening.
   * Left out, it becomes an empty function, so the provider can call it without a check.
   */
  openQRScanner?: (isOpen: boolean) => void;
  onOpenDrawer?: () => void;
  showPNWidget: boolean;
  /** The header of a screen that is still loading. */
  actionsDisabled?: boolean;
}

/**
 * `memo` compares props shallowly: a caller that passes a new `onOpenDrawer` or `openQRScanner`
 * function each time makes the header render again.
 */
export const RenderHeader = memo(
  ({
    showDrawer,
    showHelpSection,
    openQRScanner = () => {},
    onOpenDrawer,
    showPNWidget,
    actionsDisabled = false,
  }: RenderHeaderProps) => {
    const dispatch = useAppDispatch();
    const provider = useDataProvider(() => new RenderHeaderProviderImpl({ dispatch }));
    // The title stays on one line, ignores the system's font enlargement and shrinks when space
    // runs out, so it cannot push the buttons away.
    return (
      <RootAppBar
        hideBackButton
        hideClose
        titleComponent={
          <Title role="heading" numberOfLines={1} maxFontSizeMultiplier={1} adjustsFontSizeToFit>
            {AppConstants.ZUB_DASHBOARD_HEADER}
          </Title>
        }
        leftComponent={
          showDrawer ? (
            <DebouncedTouchable aria-label="Menu" disabled={actionsDisabled} onPress={onOpenDrawer}>
              <HeaderIcon svg={IconRegistry.DashboardHamMenu} />
            </DebouncedTouchable>
          ) : null
        }
        rightComponent={
          <Actions>
            {showHelpSection ? (
              <DebouncedTouchable
                aria-label="Help"
                hitSlop={REACH}
                disabled={actionsDisabled}
                onPress={() => provider.handleNavigateToHelp()}
              >
                <HeaderIcon svg={IconRegistry.HelpWhite} />
              </DebouncedTouchable>
            ) : null}
            <OpacityTouchable
              aria-label="Scan QR"
              hitSlop={REACH}
              disabled={actionsDisabled}
              onPress={() => provider.onScannerClicked(openQRScanner)}
            >
              <HeaderIcon svg={IconRegistry.QR} />
            </OpacityTouchable>
            <DebouncedTouchable
              aria-label="Search merchants"
              hitSlop={REACH}
              disabled={actionsDisabled}
              onPress={() => provider.onSearchClicked()}
            >
              <HeaderIcon svg={IconRegistry.Search} />
            </DebouncedTouchable>
            {showPNWidget ? <NotificationWidget /> : null}
          </Actions>
        }
      />
    );
  },
);
// The component inside `memo` is an anonymous arrow function, so developer tools need the name set
// here.
RenderHeader.displayName = 'RenderHeader';
