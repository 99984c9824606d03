/*
 * Shows groups of document pictures, each under its title, in a modal with a close button and, on
 * request, a submit button. Every tile downloads its own picture and hands the local address back,
 * which is kept here by document id. A press on a tile stores only the id, and the preview finds
 * the address through it. Closing and submitting are left to the parent, which mounts this
 * component for as long as it is to be seen.
 */
import { useState } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Page } from '../../../../components/layout/Page';
import { EmptyState } from '../../../../components/lists/EmptyState';
import { GenericList } from '../../../../components/lists/GenericList';
import { ScreenModal } from '../../../../components/modals/ScreenModal';
import { WaitingModal } from '../../../../components/modals/WaitingModal';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { Button } from '../../../../uikit/buttons/FullWidthButton';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { FlexRow } from '../../../../uikit/layout/FlexLayouts';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { ownEntry } from '../../../../utils/object';
import { Preview } from '../pictures/Preview';
import { KycImageHandler } from './KycImageHandler';

export interface DocumentImages {
  title: string;
  /** Ids on the document service. */
  images: readonly string[];
}

const GroupTitle = styled(Body.L().Bold)`
  margin: ${Spacing.S16}px 0 ${Spacing.S8}px;
`;

const Tiles = styled(FlexRow)`
  flex-wrap: wrap;
  gap: ${Spacing.S12}px;
`;

interface KYCDocImagesProps {
  header: string;
  images: readonly DocumentImages[];
  merchantId: string;
  onClose: () => void;
  /** Shows "SUBMIT". */
  button?: boolean;
  /**
   * Called by the submit button, so it has no effect unless `button` is set.
   */
  onSubmit?: () => void;
  /**
   * Lays a waiting notice over the page; the parent turns it on and off around its own request.
   */
  isWaitingModal?: boolean;
}

/** The pictures of KYC documents over the whole screen; a press shows one of them large. */
export const KYCDocImages = ({
  header,
  images,
  merchantId,
  onClose,
  button,
  onSubmit,
  isWaitingModal,
}: KYCDocImagesProps) => {
  const { theme } = useThemeInComp();
  // Local addresses by document id, filled in the order in which downloads finish. An id whose
  // download failed has no entry.
  const [files, setFiles] = useState<Record<string, string>>({});
  // Holds the id rather than the address: the address is looked up at each drawing, so a picture
  // that arrives while its preview is open still reaches it.
  const [previewedId, setPreviewedId] = useState<string>();
  // Builds on the held state, since several tiles may finish before the next drawing; spreading
  // `files` from this closure would lose all but the last of them.
  const keepFile = (uri: string, docId: string) => setFiles((held) => ({ ...held, [docId]: uri }));

  // The id is the key of a tile, so it must not occur twice within one document. In two documents
  // it may, and both then share one entry in `files`. `uploadDisable` turns off the camera button
  // of tiles without a picture, which keeps this list for viewing only.
  const renderGroup = ({ item }: ListRenderItemInfo<DocumentImages>) => (
    <View>
      <GroupTitle>{item.title}</GroupTitle>
      <Tiles>
        {item.images.map((docId) => (
          <OpacityTouchable key={docId} accessibilityRole="link" onPress={() => setPreviewedId(docId)}>
            <KycImageHandler
              docId={docId}
              merchantId={merchantId}
              uploadDisable
              didDocDownloaded={keepFile}
            />
          </OpacityTouchable>
        ))}
      </Tiles>
    </View>
  );

  return (
    <ScreenModal animationType="fade" onRequestClose={onClose}>
      <Page>
        <RootAppBar
          title={header}
          hideBackButton
          hideClose
          leftComponent={
            <IconButton
              label="Close"
              svg={IconRegistry.Close}
              color={theme.color.icon.lite}
              onPress={onClose}
            />
          }
        />
        {images.length > 0 ? (
          <GenericList
            data={images}
            renderItem={renderGroup}
            contentContainerStyle={{ paddingHorizontal: theme.n16, paddingBottom: theme.n72 }}
          />
        ) : (
          <EmptyState url={AppConstants.IMAGE_URL.NO_MERCHANT} text={AppConstants.NO_MERCHANTS_AVAILABLE} />
        )}
        {button ? <Button submit={onSubmit}>{AppConstants.BUTTON_SUBMIT}</Button> : null}
        {isWaitingModal ? <WaitingModal header={AppConstants.SUBMITTING_MANUAL_KYC_DOCUMENTS} /> : null}
        {previewedId === undefined ? null : (
          <Preview image={{ uri: ownEntry(files, previewedId) }} onClose={() => setPreviewedId(undefined)} />
        )}
      </Page>
    </ScreenModal>
  );
};
