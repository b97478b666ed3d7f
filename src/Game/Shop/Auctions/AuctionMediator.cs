namespace Game.Shop.Auctions;

[StartupMediator(150, ApplicationFacade.MODULE_AUCTION)]
public class AuctionMediator(AuctionView view) : GameModuleMediator("AuctionMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_AUCTION;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_AUCTION,
        ApplicationFacade.MODULE_AUCTION_PUSH,
        ApplicationFacade.MODULE_AUCTION_GET_CARD,
        ApplicationFacade.MODULE_AUCTION_BID,
        ApplicationFacade.MODULE_AUCTION_CLAIM_REWARD,
        ApplicationFacade.MODULE_AUCTION_REWARDS_REQ,
        ApplicationFacade.MODULE_AUCTION_REWARDS_REP,
        ApplicationFacade.MODULE_AUCTION_HISTORY_REQ,
        ApplicationFacade.MODULE_AUCTION_HISTORY_REP,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_AUCTION, _):
                AuctionProxy.Instance.GetAuction();
                break;
            case (ApplicationFacade.MODULE_AUCTION_PUSH, GetAuctionVO auction):
                if (!isActive)
                    Push();
                view.SetContent(auction);
                break;
            case (ApplicationFacade.MODULE_AUCTION_GET_CARD, GetAuctionCardVO reply):
                view.UpdateAuctionCard(reply.card);
                break;
            case (ApplicationFacade.MODULE_AUCTION_BID, AuctionBidVO reply):
                view.bidView.OnClickClose();
                view.UpdateAuctionCard(reply.card);
                view.SetRewardContent(reply.reward);
                SoundHelper.PlaySFX("sfx_vip_buy");
                break;
            case (ApplicationFacade.MODULE_AUCTION_CLAIM_REWARD, ClaimAuctionRewardVO reply):
                view.SetRewardContent(reply.reward);
                SoundHelper.PlaySFX("ui_achievements_claim");
                break;
            case (ApplicationFacade.MODULE_AUCTION_REWARDS_REQ, _):
                AuctionProxy.Instance.GetRewards();
                break;
            case (ApplicationFacade.MODULE_AUCTION_REWARDS_REP, AuctionRewardsVO tiers):
                view.rewardsView.SetContent(tiers);
                break;
            case (ApplicationFacade.MODULE_AUCTION_HISTORY_REQ, _):
                AuctionProxy.Instance.GetHistory();
                break;
            case (ApplicationFacade.MODULE_AUCTION_HISTORY_REP, AuctionHistoryVO history):
                view.historyView.SetContent(history);
                break;
        }
    }

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_market");
}
