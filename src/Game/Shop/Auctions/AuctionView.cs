namespace Game.Shop.Auctions;

/// <summary>The cards of the auction, above the next reward for bidding.</summary>
[StartupView(143, ApplicationFacade.MODULE_AUCTION, KeepsDepth = true)]
public sealed class AuctionView : Component
{
    public UICardPage cardPage = null!;
    public DownCounting countDown = null!;
    public Label timeLabel = null!;
    public RewardStrip rewards = null!;
    public Slider progress = null!;
    public Label progressLabel = null!;
    public PictureButton claimButton = null!;
    public AuctionBidView bidView = null!;
    public AuctionRewardsView rewardsView = null!;
    public AuctionHistoryView historyView = null!;

    private GetAuctionVO data = new();

    public void SetContent(GetAuctionVO auction)
    {
        data = auction;
        List<DeckItemVO> cards = [.. auction.cards.Select(card => AuctionCard.RecordOf(card.cardId, card.cardLevel, card.id)).OfType<DeckItemVO>()];
        cardPage.SetPageContents(cards, 0, UICardPage.ResetRareType.Reset);
        cardPage.ReSort("gid", desc1: false, toTheFirst: true);
        SetRewardContent(auction.reward);
        countDown.timeSecs = auction.countdown;
        ShowTime();
        bidView.OnClickClose();
        rewardsView.OnClickClose();
        historyView.OnClickClose();
    }

    public bool Offers(IEnumerable<AuctionCard> cards) => data.cards.Select(card => card.id).SequenceEqual(cards.Select(card => card.id));

    public void SetRewardContent(AuctionReward? reward)
    {
        if (reward == null)
            return;
        rewards.SetRewards(reward.items);
        progress.Value = reward.tarBid > 0 ? (float)reward.curBid / reward.tarBid : 0;
        progressLabel.Text = $"{DataStr.getString("auction.totalbids")}{Utils.IntToString(reward.curBid)}/{Utils.IntToString(reward.tarBid)}";
        claimButton.isEnabled = reward.status == AuctionReward.Claimable;
        claimButton.Caption?.Text = DataStr.getString(reward.status == AuctionReward.Claimed ? "dailyquest.main.claimed" : "dailyquest.main.claim");
    }

    /// <summary>Takes the news of one card, and into the bid panel too if that shows it.</summary>
    public void UpdateAuctionCard(AuctionCard? card)
    {
        if (card == null || data.cards.FindIndex(known => known.id == card.id) is not (>= 0 and int place))
            return;
        data.cards[place] = card;
        if (bidView.mData?.id == card.id)
            bidView.SetContent(card, reset: false);
    }

    protected override void FirstShown()
    {
        cardPage.SetPartySymbolActive(false);
        cardPage.clickHandler = OnCardListItemClick;
        countDown.updateHandler += (_, _) => ShowTime();
    }

    private void ShowTime() => timeLabel.Text = DataStr.getString("auction.endin") + countDown.GetFormatTimerWithDay();

    private PageEventHandlerResult OnCardListItemClick(UICardPageItem tile)
    {
        if (data.cards.Find(card => card.id == tile.GetInnerData()?.gid) is { } chosen)
        {
            AuctionProxy.Instance.GetAuctionCard(chosen.id);
            bidView.SetContent(chosen, reset: true);
        }

        return default;
    }

    private void OnClickClaim() => AuctionProxy.Instance.ClaimReward();

    private void OnClickHome() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
