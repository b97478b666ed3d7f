namespace Game.Events.Festivals;

/// <summary>The winter board: paid with an item first, its track a carousel that lies face up while the fire burns.</summary>
[StartupView(126, ApplicationFacade.MODULE_CHRISTMAS, Template = "Views/Events/Christmas")]
public sealed class ChristmasView : FestivalBoardView
{
    private const float GaugeSpeed = 2;

    public OTA_Texture backgroundRight = null!;
    public OTA_Texture backgroundBottom = null!;
    public OTA_Texture textureCard = null!;
    public List<ItemIcon> textureItems = [];
    public Label labelFlipItems = null!;
    public Label labelRefreshItems = null!;
    public Label labelItemCount = null!;
    public CircleScrollList scrollFocus = null!;
    public Slider sliderBurn = null!;
    public ChristmasState effectBurn = null!;

    private FestivalInfoVO? mInfo;

    protected override float FlipSeconds => 0.2f;

    protected override bool IsTrackAtRest => scrollFocus.isFocus;

    public override void SetContent(FestivalInfoVO info)
    {
        mInfo = info;
        base.SetContent(info);
        sliderBurn.Value = ShareOf(info);
        labelFlipItems.Text = PriceText(info.itemCost);
        labelRefreshItems.Text = PriceText(info.refreshItemCost);
        FestivalProxy.ShowArt(backgroundRight, "festival_bg_right_");
        FestivalProxy.ShowArt(backgroundBottom, "festival_bg_bottom_");
        FestivalProxy.ShowArt(textureCard, "festival_card_");
        textureItems.ForEach(icon => icon.ShowItem(info.costItemId));
    }

    /// <summary>Turns the steps from this one on to show these cards, or without cards to show their backs.</summary>
    public void FlipRewardContent(int from, FestivalRewardVO?[]? cards)
    {
        for (int i = Math.Max(from, 0); i < Steps.Count; i++)
        {
            if (i + 1 == mInfo?.curStar7Pos)
                continue;
            if (cards == null)
                Steps[i].FlipReverse();
            else if (cards.ElementAtOrDefault(i)?.card is { } card)
                Steps[i].Flip(card);
        }
    }

    protected override void Created() => labelItemCount.Counts(() => mInfo?.costItemId ?? 0);

    protected override void AddStep(ViewObject step) => scrollFocus.AddItem(step);

    protected override void RemoveStep(ViewObject step) => scrollFocus.RemoveItem(step);

    protected override void LayOutTrack(bool reset) => scrollFocus.Layout();

    protected override void Focus(int step) => scrollFocus.focusIndex = step;

    protected override void RequestBoard() => FestivalProxy.Instance?.RequestChristmas();

    protected override void LateFrame()
    {
        base.LateFrame();
        if (mInfo == null)
            return;

        sliderBurn.Value = float.Lerp(sliderBurn.Value, ShareOf(mInfo), Math.Min(1, GaugeSpeed * Clock.FrameTime));
        if (mInfo is not { curBurnState: true, burnLock: false, BurnValue: <= 0 })
            return;
        mInfo.SetBurn(false, 0);
        FlipRewardContent(mInfo.curStep, null);
    }

    private static float ShareOf(FestivalInfoVO info) => info.score2Burn > 0 ? Math.Clamp(info.BurnValue / info.score2Burn, 0, 1) : 0;

    private void OnRefreshClick() => Send(ApplicationFacade.MODULE_CHRISTMAS_REFRESH_REQ);
}
