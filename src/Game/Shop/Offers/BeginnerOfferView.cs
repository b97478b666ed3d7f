namespace Game.Shop.Offers;

/// <summary>What a new player's first purchase brings, and for how long.</summary>
[StartupView(15, ApplicationFacade.MODULE_BEGINNER_OFFER, KeepsDepth = true)]
public sealed class BeginnerOfferView : Component
{
    public const string AC_BUY = "ac_buy";
    public const string AC_CLOSE = "ac_close";

    private const int MostCells = 5;

    /// <summary>By which the contents reach into the space of what stands above them.</summary>
    private const float Overlap = 10;

    // The middle, width and height of the text. It fills the place of the rewards when there are none.
    private static readonly Vector4 SmallRange = new(0, 0, 360, 326);
    private static readonly Vector4 LargeRange = new(0, -30, 360, 400);

    public OTA_Texture picture = null!;
    public CountDownLabel countDown = null!;
    public ViewObject rateContainer = null!;
    public Label rate = null!;
    public ScrollPanel textPanel = null!;
    public Label description = null!;
    public Label contents = null!;
    public RewardStrip cells = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    /// <summary>"2x" for "2,3"; null without a factor.</summary>
    public static string? getGemRateStr(string? gemsFactor) => string.IsNullOrEmpty(gemsFactor) ? null : gemsFactor.Split(',')[0] + "x";

    public void setContent(BeginnerOfferVO offer)
    {
        var reward = offer.reward_new ?? new BeginnerReward();
        List<QuestRewardNewVO> things = [.. OfferContents.Things(reward).Take(MostCells)];
        var values = OfferContents.Values(
            (PLAYER_SUBTYPE.ST_GEMS, reward.gems), (PLAYER_SUBTYPE.ST_WORLD_GEMS, reward.worldgems), (PLAYER_SUBTYPE.ST_GOLD, reward.gold),
            (PLAYER_SUBTYPE.ST_FRIEND_POINT, reward.friendPoint), (PLAYER_SUBTYPE.ST_EXP, reward.EXP));
        picture.SetMiscRes(offer.otaFlag);
        rate.Text = getGemRateStr(offer.gemsFactor) ?? "";
        rateContainer.Active = rate.Text != "";
        contents.Text = OfferContents.List(values.Concat(things));
        PlaceBelow(rateContainer.Active ? rateContainer : description.Object);
        textPanel.ResetPosition(things.Count > 0 ? SmallRange : LargeRange);
        cells.SetRewards(things);
    }

    private void PlaceBelow(ViewObject upper) =>
        contents.LocalPosition = contents.LocalPosition with { Y = upper.LocalPosition.Y - Bounds.Of(upper).Height + Overlap };

    private void onBuy() => actionHandler?.handleAction(AC_BUY, null, this);

    private void onClose() => actionHandler?.handleAction(AC_CLOSE, null, this);
}
