namespace Game.Shop.Auctions;

[StartupMediator(150, ApplicationFacade.MODULE_AUCTION)]
public sealed class AuctionMediator(AuctionView view) : GameModuleMediator("AuctionMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_AUCTION;

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");

    protected override void LoadAgain() => AuctionProxy.Instance.GetAuction();

    [Hears(ApplicationFacade.MODULE_AUCTION)]
    private void Enter() => AuctionProxy.Instance.GetAuction();

    [Hears(ApplicationFacade.MODULE_AUCTION_PUSH)]
    private void Open(GetAuctionVO auction)
    {
        if (!isActive)
            Push();
        // Whoever is bidding for a card that is still there goes on.
        if (!IsLoadedAgain || !view.Offers(auction.cards))
            view.SetContent(auction);
    }

    [Hears(ApplicationFacade.MODULE_AUCTION_GET_CARD)]
    private void ShowLot(GetAuctionCardVO reply) => view.UpdateAuctionCard(reply.card);

    [Hears(ApplicationFacade.MODULE_AUCTION_BID)]
    private void ShowBid(AuctionBidVO reply)
    {
        view.bidView.OnClickClose();
        view.UpdateAuctionCard(reply.card);
        view.SetRewardContent(reply.reward);
        SoundHelper.PlaySFX(SoundName.VIP_GACHA_BUY);
    }

    [Hears(ApplicationFacade.MODULE_AUCTION_CLAIM_REWARD)]
    private void ShowNextReward(ClaimAuctionRewardVO reply)
    {
        view.SetRewardContent(reply.reward);
        SoundHelper.PlaySFX(SoundName.ON_ACHIEVEMENTS_CLAIM);
    }

    [Hears(ApplicationFacade.MODULE_AUCTION_REWARDS_REQ)]
    private void AskForRewards() => AuctionProxy.Instance.GetRewards();

    [Hears(ApplicationFacade.MODULE_AUCTION_REWARDS_REP)]
    private void ShowRewards(AuctionRewardsVO tiers) => view.rewardsView.SetContent(tiers);

    [Hears(ApplicationFacade.MODULE_AUCTION_HISTORY_REQ)]
    private void AskForWinners() => AuctionProxy.Instance.GetHistory();

    [Hears(ApplicationFacade.MODULE_AUCTION_HISTORY_REP)]
    private void ShowWinners(AuctionHistoryVO history) => view.historyView.SetContent(history);
}
