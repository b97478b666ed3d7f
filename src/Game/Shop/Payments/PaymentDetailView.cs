namespace Game.Shop.Payments;

/// <summary>All that the chosen package brings.</summary>
public sealed class PaymentDetailView : Component
{
    public const int MonthlyGemsADay = 70;
    public const int MonthlyDays = 30;

    public Label gems = null!;

    /// <summary>Those of the monthly card's days.</summary>
    public Label monthlyExtraGems = null!;

    public ViewObject extraGemsContainer = null!;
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

    public PaymentRewardView rewards = null!;

    /// <summary>The offer that is shown has ended.</summary>
    public event Action? TimeUp;

    /// <param name="elapsed">The seconds since the server said how long the offer runs.</param>
    public void SetContent(Payout package, float elapsed)
    {
        var offer = package.offers;
        List<QuestRewardNewVO> extras =
            [.. (offer?.rewards ?? []).Select(
                reward => QuestRewardNewVO.Of(reward.ItemType, reward.ItemId, reward.count)).OfType<QuestRewardNewVO>()];
        ShowGems(package);
        string lines = string.Concat(extras.Select(reward => $"{OfferContents.NameOf(reward)}  *{reward.count}\n"));
        description.Text = (string.IsNullOrEmpty(package.description) ? "" : "\n" + package.description) + (lines == "" ? "" : "\n" + lines);
        descriptionPanel.ResetPosition();
        guildPoints.Text = DataStr.getString("guild.gift.getPoints", package.guildGiftPoint);
        purchasesLeft.Text =
            offer is { purchaseLeftTimes: not -1 } ? DataStr.getString("antibot.remainchance") + Utils.IntToString(offer.purchaseLeftTimes) : "";
        rewards.SetContent(extras);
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
        gems.Text = package.currency > 0 ? Utils.IntToString(package.currency) : "";
        monthlyExtraGems.Text = package is { IsMonthItem: true, currency: > 0 } ? $" +{MonthlyGemsADay} * {MonthlyDays}" : "";
        monthlyExtraGems.LocalPosition = monthlyExtraGems.LocalPosition with { X = gems.LocalPosition.X + gems.PixelSize.X };
        ShowExtra(worldGemsContainer, worldGems, package.offers?.worldgems ?? 0);
        ShowExtra(extraGemsContainer, extraGems, package.offers?.gems ?? 0);
    }

    private static void ShowExtra(ViewObject container, Label label, int count)
    {
        container.Active = count > 0;
        label.Text = Utils.IntToString(count);
    }
}
