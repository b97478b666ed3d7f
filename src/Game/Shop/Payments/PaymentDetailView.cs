namespace Game.Shop.Payments;

/// <summary>All that the chosen package brings.</summary>
public class PaymentDetailView : Component
{
    private const int MonthlyGemsADay = 70;
    private const int MonthlyDays = 30;

    public Label gems = null!;

    /// <summary>An offer's further gems, or those of the monthly card's days.</summary>
    public Label extraGems = null!;

    public ViewObject worldGemsContainer = null!;
    public Label worldGems = null!;
    public ScrollPanel descriptionPanel = null!;
    public Label description = null!;
    public Label guildPoints = null!;
    public Label purchasesLeft = null!;
    public CountDown countDown = null!;

    /// <summary>Stands where an offer has its rewards.</summary>
    public Picture picture = null!;

    public ScrollPanel rewardPanel = null!;
    public RewardStrip rewards = null!;

    /// <summary>The offer that is shown has ended.</summary>
    public event Action? TimeUp;

    /// <param name="elapsed">The seconds since the server has told how long the offer runs.</param>
    public void SetContent(Payout package, float elapsed)
    {
        Offer? offer = package.offers;
        List<QuestRewardNewVO> extras =
            [.. (offer?.rewards ?? []).Select(reward => QuestRewardNewVO.Of(reward.ItemType, reward.ItemId, reward.count)).OfType<QuestRewardNewVO>()];
        ShowGems(package);
        string lines = string.Concat(extras.Select(reward => $"{OfferContents.NameOf(reward)}  *{reward.count}\n"));
        description.Text = (string.IsNullOrEmpty(package.description) ? "" : "\n" + package.description) + (lines == "" ? "" : "\n" + lines);
        descriptionPanel.ResetPosition();
        guildPoints.Text = DataStr.getString("guild.gift.getPoints", package.guildGiftPoint);
        purchasesLeft.Text = offer is { purchaseLeftTimes: not -1 } ? DataStr.getString("antibot.remainchance") + Utils.IntToString(offer.purchaseLeftTimes) : "";
        rewards.SetRewards(extras);
        rewardPanel.ResetPosition();
        picture.SetActive(extras.Count == 0);
        if (extras.Count == 0)
            picture.Texture = TextureManager.Instance.GetTexture(package.gemsIcon);

        bool isTimed = offer != null && !package.IsMonthItem;
        countDown.SetActive(isTimed);
        countDown.prefix = DataStr.getString("dummyitem.timeremaining");
        if (isTimed)
            countDown.SetCountDown(offer!.leftTime - elapsed, _ => TimeUp?.Invoke());
    }

    private void ShowGems(Payout package)
    {
        gems.Text = package.currency > 0 ? Utils.LongNumber(package.currency) : "";
        extraGems.Text = package switch
        {
            { IsMonthItem: true, currency: > 0 } => $" +{MonthlyGemsADay} * {MonthlyDays}",
            { offers.gems: > 0 and int more } => " +" + Utils.LongNumber(more),
            _ => "",
        };
        extraGems.LocalPosition = extraGems.LocalPosition with { X = gems.LocalPosition.X + gems.PixelSize.X };
        worldGemsContainer.Active = package.offers?.worldgems > 0;
        worldGems.Text = "+" + Utils.LongNumber(package.offers?.worldgems ?? 0);
    }
}
