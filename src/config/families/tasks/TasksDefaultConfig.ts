/*
 * Collects the default task settings: sector selection, comment length, hotspot display, the form
 * banners for comments, and the lead-history wording imported from leadHistoryConfig. It is plain
 * data that TasksConfig passes to its constructor.
 */
import { imageUrl } from '../../../constants/deploymentSettings';
import { leadHistoryConfig } from './leadHistoryConfig';

/**
 * The form mapping runs from form type to a list of definition ids, so finding the banner for a
 * task means searching the lists: ZORVANE_MERCHANT_LENDING sits under LENDING_MERCHANT_FORM_TD and
 * leads to the title Lending Form. No id occurs in two lists, which keeps that search unambiguous.
 */
export const TasksDefaultConfig = {
  config: {
    enableLocationBasedSectorSelection: false,
    commentsMaxLength: 2000,
    tasksCommonConfig: {
      showViewCommentsCTA: true,
      showViewHistoryCTA: true,
      hotspotDefaultIcon: imageUrl('/images/zub/tasks/96/96/hotspot.png'),
      hotspotTypeConfig: {
        TQ: { name: 'Tonquil', icon: imageUrl('/images/zub/tasks/96/96/hotspot-tonquil.png') },
      },
      showHotspotTasksCount: true,
      showHotspotTasksPoints: false,
      showAccessHotspotInDiscovery: true,
      showMapViewOnHotspotApplied: true,
      showSectorSelectOnHotspotApplied: true,
      persistSectorFilterSelection: false,
    },
    taskCommentsConfig: {
      showFormTypeBanner: true,
      formTypeToTaskDefinitionIdMapping: {
        EDC_MERCHANT_FORM_TD: {
          title: 'EDC Form',
          subTitle: 'View the EDC form filled by your team member',
          definitionIds: [
            'EDC_ORDER_PLACEMENT_WITH_FL1',
            'EDC_ORDER_PLACEMENT_WITH_FL',
            'POS_ORDER_PLACEMENT_15_POINT_MHD_LEADS',
            'TD2211180220455327912339',
            'TD2307031220584087634113',
          ],
        },
        TQ_MERCHANT_FORM_TD: {
          title: 'TQ Form',
          subTitle: 'View the TQ form filled by your team member',
          definitionIds: ['DEPLOY_ZORVANE_TONQUIL'],
        },
        LENDING_MERCHANT_FORM_TD: {
          title: 'Lending Form',
          subTitle: 'View the Lending form filled by your team member',
          definitionIds: ['ZORVANE_MERCHANT_LENDING'],
        },
      },
    },
    leadHistoryConfig,
  },
};
