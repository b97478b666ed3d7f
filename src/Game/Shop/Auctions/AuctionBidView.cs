namespace Game.Shop.Auctions;

/// <summary>Lets the player choose an amount and bid it on one card.</summary>
public sealed class AuctionBidView : Component
{
    private const int LargeFrame = 1;

    public Card card = null!;
    public Label myBids = null!;
    public Label allBids = null!;
    public Label remainingBids = null!;
    public NumberAdjustmentController amount = null!;
    public NumberKeyboard keyboard = null!;
    public PictureButton bidButton = null!;

    /// <summary>Null while the panel is closed.</summary>
    public AuctionCard? mData { get; private set; }

    /// <param name="reset">Begins with the least amount; otherwise what the player has chosen stays.</param>
    public void SetContent(AuctionCard lot, bool reset)
    {
        mData = lot;
        SetActive(true);
        card.SetDecorator(AuctionCard.RecordOf(lot.cardId, lot.cardLevel));
        card.TouchToOpenCardProfile = true;
        myBids.Text = DataStr.getString("auction.mybids") + string.Join(",", lot.myBids.Select(Utils.IntToString));
        allBids.Text = DataStr.getString("auction.allbids") + Utils.IntToString(lot.allBids);
        remainingBids.Text = DataStr.getString("auction.remainingbids") + Utils.IntToString(lot.bidChances);
        amount.Max = lot.maxBid;
        amount.SetCurrent(reset ? 1 : amount.CurrentValue);
        if (reset)
            keyboard.SetContent(lot.maxBid);
    }

    public void OnClickClose()
    {
        mData = null;
        SetActive(false);
    }

    protected override void Created()
    {
        amount.Min = 1;
        Follow(static () => PlayerInfoProxy.Instance?.GetResourceByName("gems") ?? 0, owned =>
        {
            amount.colorLimit = owned;
            amount.SetCurrent(amount.CurrentValue);
        });

        // An amount that is still being typed isn't the one that would be bid.
        Follow(
            () => mData is { bidChances: > 0 } lot && !keyboard.IsTyping && !lot.myBids.Contains(amount.CurrentValue),
            canBid => bidButton.isEnabled = canBid);
        keyboard.onConfirm += gems => amount.SetCurrent(Math.Max(gems, 1));
    }

    private void OnClickBid()
    {
        if (mData is not { } lot)
            return;
        int gems = amount.CurrentValue;
        var rules = ConfirmationExtension.GetConfirmationVO("auction.auctionrules", Utils.IntToString(gems)).SetOkClickHandler(Bid);
        (rules.okKey, rules.frameType) = (DataStr.getString("auction.bid"), LargeFrame);
        rules.ShowConfirmView();

        void Bid()
        {
            if (PlayerInfoProxy.Instance!.HaveEnoughGems(gems))
                AuctionProxy.Instance.Bid(lot.id, gems);
        }
    }
}
