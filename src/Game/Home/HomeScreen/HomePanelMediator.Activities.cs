namespace Game.Home.HomeScreen;

// What other subsystems tell of the events, offers and packs on the home screen.
public partial class HomePanelMediator
{
    [Hears(ApplicationFacade.GET_EVENT_LIST)]
    private void ShowEvents(EventCenterVO? events) => view.ShowEventCenter(events);

    [Hears(ApplicationFacade.MonthCard_Colloect_Finish)]
    private void UpdateMonthlyCard() => view.UpdateMonthlyCard();

    [Hears(ApplicationFacade.NOTIFICATION_UPDATE_HAS_OFFER)]
    private void AnnounceOffers(object? offers) => SendNotification(ApplicationFacade.NOTIFICATION_ADD_UNREAD_OFFER, offers);

    [Hears(ApplicationFacade.NOTIFICATION_OFFER_BUTTON_STATUS)]
    private void MoveStartOfOffers(bool isChainOut) => view.chainPlayFlag = isChainOut;

    [Hears(GET_SUBSCRIPTION_PACK_INFO)]
    private void ShowPack(HomePanelVO.SubPackInfoVO info) => view.ShowSubPackDetailView(info);

    [Hears(CLAIM_SUBSCRIPTION_PACK)]
    private void ShowClaimedPack(HomePanelVO.SubpackClaimVO claim)
    {
        new GiftVO { reward = QuestRewardsUtility.Instance.ConvertToRewardVO(claim.rewards) }.Show("home.chest.name");
        if (loadInfoVO != null)
            loadInfoVO.subPack = claim.subPack;
        view.SetSubPack(claim.subPack);
    }

    [Hears(UPDATE_SCRIFITS)]
    private void CountSacrifices(object left)
    {
        if (loadInfoVO != null)
            loadInfoVO.sacrificeLeft = Utils.NumberOf(left.ToString()) ?? 0;
    }

    [Hears(ApplicationFacade.MODULE_WATCH_AD_EVENT)]
    private void WatchAdvert()
    {
        if (loadInfoVO?.watchAdInfo is not { IsActive: true })
        {
            ConfirmationExtension.Tell("ads_no_ad");
            return;
        }

        Proxy.Ask<WatchAdInfoVO>(
            "AdServingService.getWatchAdInfo",
            [],
            reply => SendNotification(
                reply.watchAdInfo is { IsHaveWeekCard: true } ? ApplicationFacade.MODULE_COLLECT_REWARD : ApplicationFacade.MODULE_WATCH_AD, reply));
    }
}
