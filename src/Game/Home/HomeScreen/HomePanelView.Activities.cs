namespace Game.Home.HomeScreen;

// The row of what runs now, and the subscription pack.
public partial class HomePanelView
{
    private const string SubscriptionPack = "Prefabs/HomePanel/SalePackView";

    /// <summary>In narrower windows the lines of icons are shorter, for the moon stands beside them.</summary>
    private const int WidthOfFullLines = 1140;
    private const int IconsPerNarrowLine = 5;

    public Grid activityGrid = null!;
    public ViewObject festivalActivity = null!;
    public OTA_Texture? festivalActivityIcon;
    public ViewObject Go_slotMachine = null!;
    public OTA_Texture? ota_slotmachineIn;
    public ViewObject miniGameActivity = null!;
    public ViewObject auctionActivity = null!;
    public OTA_Texture? auctionActivityIcon;
    public ViewObject invite = null!;
    public ViewObject monthlyCard = null!;

    /// <summary>Its gift of the day waits.</summary>
    public ViewObject? monthlyCardEffect;

    public ViewObject dailyReward = null!;
    public ViewObject? dailyRewardOpen;
    public ViewObject? dailyRewardColse;

    private HomePanelSubPacker? subPackView;

    /// <summary>Shows what runs now. With textures the pictures are asked for again, for another event may run by now.</summary>
    public void UpdateFestivalActivity(LoadInfoVO vo, bool setTexture)
    {
        bool isChanged = Show(festivalActivity, vo.festival_info is { } festival && vo.IsRunning(festival.left_sec));
        isChanged |= Show(Go_slotMachine, vo.IsRunning(vo.slotMachineCountDown));
        isChanged |= Show(miniGameActivity, vo.miniGame is { } game && vo.IsRunning(game.countdown));
        isChanged |= Show(auctionActivity, vo.IsRunning(vo.auctionCountdown));
        if (isChanged || setTexture)
            activityGrid.Reposition();
        if (!setTexture)
            return;

        if (vo.festival_info != null)
            festivalActivityIcon?.SetMiscRes($"festival_icon_chrome_{Utils.IntToString(vo.festival_info.id)}", needActive: true);
        ota_slotmachineIn?.Reload();
        auctionActivityIcon?.SetMiscRes("auction_icon_chrome", needActive: true);
        SetEventInfo(vo.eventInfo, vo);
        SetSubPack(vo.subPack);
    }

    public void UpdateMonthlyCard()
    {
        if (Show(monthlyCard, ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_MONTHLY_CARD)))
            activityGrid.Reposition();
        if (monthlyCardEffect != null)
            monthlyCardEffect.Active = PlayerModel?.SecondsLeftByMonthVIPCollect() == 0;
    }

    public void UpdateDailyReward()
    {
        if (Show(dailyReward, PlayerModel is { IsDailyRewardActive: true }))
            activityGrid.Reposition();
        bool isTaken = PlayerModel is not { IsDrawnCurDailyReward: false };
        if (dailyRewardOpen != null)
            dailyRewardOpen.Active = !isTaken;
        if (dailyRewardColse != null)
            dailyRewardColse.Active = isTaken;
    }

    /// <summary>The subscription pack's entry, made when there first is a pack.</summary>
    public void SetSubPack(int state)
    {
        if (state <= 0 && subPackView == null)
            return;
        subPackView ??= MakeSubPack();
        subPackView?.ShowSubPack(state);
        activityGrid.Reposition();
    }

    public void ShowSubPackDetailView(HomePanelVO.SubPackInfoVO info) => subPackView?.SetContent(info);

    // Its entry stands with the other icons, its panel over everything.
    private HomePanelSubPacker? MakeSubPack()
    {
        var made = Resources.Template<HomePanelSubPacker>(SubscriptionPack)?.CopyInPlace(Object);
        made?.go_subPackEnter.SetParent(activityGrid.Object);
        return made;
    }

    private static PlayerInfoProxy? PlayerModel => PlayerInfoProxy.Instance;

    /// <summary>True when this changed something.</summary>
    private static bool Show(ViewObject icon, bool isShown)
    {
        if (icon.Active == isShown)
            return false;
        icon.Active = isShown;
        return true;
    }
}
