namespace Game.Vip.Summons;

/// <summary>One offer of the summon screen. The view of a box has the parts for a box, the other one those for tiers and targets.</summary>
public sealed class GachaItemView : Component
{
    private const int TierTextWidth = 280;
    private const int PlainTextWidth = 320;

    private static readonly Vector3 TierTargetPlace = new(-92, -48, -10);
    private static readonly Vector3 PlainTargetPlace = new(-87, -74, -10);

    public OTA_Texture adsPic = null!;
    public Label name = null!;
    public Label desc = null!;
    public OfferStars stars = null!;
    public GachaSummonButton button = null!;
    public ViewObject rewardsPreviewButton = null!;

    public TierBlock? tierBlock;
    public TargetBlock? targetGachaObj;

    public DownCounting? go_timer;
    public Label? timeLeftLabel;
    public Label? cardLeftLabel;
    public Label? allCollectedLabel;
    public ViewObject? resetLight;

    private Action? doNotResetPositionAction;

    public GachaItemVO? data { get; private set; }

    private static GachaProxy? Summons => ProxyManager.GetProxy<GachaProxy>();

    public void SetContent(GachaItemVO? offer)
    {
        if (offer == null)
            return;

        data = offer;
        bool isStandard = offer is { isBoxGacha: false, gachaId: "1" or "2" or "3" };
        name.Text = isStandard ? DataStr.getString("gacha.name." + offer.gachaId) : offer.name;
        desc.Text = isStandard ? DataStr.getString("gacha.desc." + offer.gachaId) : offer.desc;
        desc.SetActive(!offer.isTireSommon);
        tierBlock?.SetContent(offer);
        if (Object.Shown)
            adsPic.SetGachaRes("gacha_" + offer.pic);
        stars.SetContent(offer.stars);
        button.SetContent(offer);
        if (offer.isBoxGacha)
            ShowBox(offer);
        ShowTarget(offer);
        rewardsPreviewButton.Active = !string.IsNullOrEmpty(offer.rewardPreviewId);
    }

    /// <param name="action">Hears that the player has used the row.</param>
    public void setDoNotResetPositionAction(Action? action)
    {
        doNotResetPositionAction = action;
        button.setDoNotResetPositionAction(action);
    }

    protected override void Created()
    {
        if (go_timer != null)
            go_timer.updateHandler += (_, _) => OnBeat();
    }

    private void ShowBox(GachaItemVO offer)
    {
        go_timer?.SetActive(true);
        go_timer?.timeSecs = (int)(offer.iEndTime - Utils.getUnixTime_UTC_NOW());
        button.SetActive(offer.canDoGacha);
        allCollectedLabel?.SetActive(!offer.canDoGacha);
        resetLight?.Active = !offer.canDoGacha;
        cardLeftLabel?.Text = DataStr.getString("boxGacha.gacha.remaining", offer.leftCardCount);
    }

    private void ShowTarget(GachaItemVO offer)
    {
        if (targetGachaObj is not { } block)
            return;

        block.SetActive(offer.targetable && TutorialState.IsFirstStageOver);
        block.SetContent(offer);
        block.LocalPosition = offer.isTireSommon ? TierTargetPlace : PlainTargetPlace;
        block.targetDescLabel1.LineWidth = offer.isTireSommon ? TierTextWidth : PlainTextWidth;
    }

    private void OnBeat()
    {
        long left = (data?.iEndTime ?? 0) - Utils.getUnixTime_UTC_NOW();
        timeLeftLabel?.Text = Utils.FormatDowncount(Math.Max(left, 0), withSeconds: true);
    }

    private void onEventImageClick()
    {
        if (data is { isBoxGacha: true })
        {
            Summons?.GetBoxGachaReward(data);
            return;
        }

        doNotResetPositionAction?.Invoke();
        EventCenterProxy.popUpParentModule = ApplicationFacade.MODULE_GACHA;
        ApplicationFacade.Instance.SendNotification(
            ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(ApplicationFacade.MODULE_EVENT_CENTER, data?.TierKey));
    }

    private void OnResetBox() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.BOX_GACHA_RESET_GACHA, data);

    private void OnRewardsPreviewClick()
    {
        doNotResetPositionAction?.Invoke();
        ApplicationFacade.Instance.SendNotification(ApplicationConstants.REWARD_PREVIEW_GET, data?.rewardPreviewId);
    }
}
