namespace Game.Home.HomeScreen;

/// <summary>
/// The home screen: the player with level and VIP, what runs now, and the ways to everything else. What other subsystems show
/// here they add to the view file, at the places named in <see cref="HomePanelView"/>'s "Guests" part.
/// </summary>
[StartupView(1, ApplicationFacade.MODULE_HOME)]
public sealed partial class HomePanelView : Component
{
    public HomePanelEventManager homeEventManager = null!;

    /// <summary>The way to the gift box.</summary>
    public ViewObject giftBox = null!;

    /// <summary>The way to the operator's shop on the web, where there is one.</summary>
    public ViewObject? webShop;

    /// <summary>A boss waits for a new player.</summary>
    public ViewObject? bossAppeared;
    public HomeFTE? homeFTE;
    public ABP? aBP;

    /// <summary>The doors to the player's own things.</summary>
    public ButtonsChain ButtonsChainMenu = null!;
    public HomeButtonChain chain = null!;

    // Badges
    public InboxTip? inbox;
    public NumberTip? numberTip;
    public NumberTip? dailyQuestNumberTip;
    public NumberTip? prayNumTip;
    public NumberTip? NumberTipOfAchievement;
    public ViewObject? towerButton;

    /// <summary>The secretary's bubble, and her head in it.</summary>
    public ViewObject secretoryTipObj = null!;
    public Label secretaryTips = null!;
    public Picture? secretaryIcon;

    /// <summary>She has announcements that the player hasn't read.</summary>
    public ViewObject systemMsgNew = null!;

    // Where offers fly from: their own button, or the gems.
    public ViewObject? offerButtonTransf;
    public ViewObject? chainGemsTransf;
    public bool chainPlayFlag;

    private bool bBossAppeared;

    public event Action? bossClickHandler;

    public event Action? playerInfoHandler;

    public event Action? firstShow;

    /// <summary>Shows what new home data says.</summary>
    public void SetContext(LoadInfoVO vo)
    {
        UpdatePlayerInfo();
        SetEventInfo(vo.eventInfo, vo);
        EnableHalloween(vo.halloweenEvent);
        SetSubPack(vo.subPack);
        UpdateTips(vo);
    }

    /// <summary>Shows where something waits. The screens there keep the home data up to date.</summary>
    public void UpdateTips(LoadInfoVO vo)
    {
        giftBox.Active = vo.isShowTreasury;
        ShowPrayNumTip(vo.prayBeInvited);
    }

    public void SetEventInfo(IReadOnlyList<HomePanelVO.EventInfoVO?>? entries, LoadInfoVO? vo) => homeEventManager.SetEvents(entries, vo);

    public void UpdateTimeStamp() => homeEventManager.UpdateTimeStamp();

    public void SetBossAppear(LoadInfoVO? vo, PlayerInfo? player)
    {
        bBossAppeared = player != null && vo?.bossList is { Count: > 0 } && !TutorialState.IsFirstStageOver;
        UpdateBossAppeared(bBossAppeared);
    }

    public void UpdateBossAppeared(bool isShown)
    {
        if (bossAppeared != null)
            bossAppeared.Active = isShown;
    }

    public void SetDailyQuestNumberTip(bool isNew) => dailyQuestNumberTip?.SetContent(isNew ? NumberTip.New : 0);

    public void ShowPrayNumTip(int count) => prayNumTip?.SetWaiting(count);

    public void SetSecretaryTips(string? text)
    {
        secretoryTipObj.Active = !TutorialState.IsGuideSpeaking && !string.IsNullOrEmpty(text);
        secretaryTips.Text = text;
    }

    public void CloseSecretaryTips() => secretoryTipObj.Active = false;

    public void ShowSecretary(bool isShown)
    {
        AniBackground.ShowSecretary(isShown);
        CloseSecretaryTips();
    }

    /// <summary>Where an offer flies from, in the world.</summary>
    public Vector3 GetOfferFlyFromPos() =>
        (chainPlayFlag && offerButtonTransf is { Active: true } ? offerButtonTransf : chainGemsTransf)?.Position ?? Position;

    protected override void Created()
    {
        Follow(PlayerInfoProxy.GetPlayerInfo, player =>
        {
            UpdatePlayerInfo();
            inbox?.SetContent(player);
        });
        if (Screen.Width < WidthOfFullLines)
            activityGrid.MaxPerLine = IconsPerNarrowLine;
        CloseSecretaryTips();
        if (VIPFteShine != null)
            VIPFteShine.Active = false;
        if (webShop != null)
            webShop.Active = WebShop.IsOpen;
        CreateGuests();
    }

    protected override void FirstShown()
    {
        // Whoever is still being taught is told at the next start what is on. It would come in the middle of all that is new.
        if (TutorialState.AreFirstLessonsOver || !TutorialState.IsEnabled)
            PopUpQueue.Add(PopUp.Events, static () => Open(ApplicationFacade.MODULE_EVENT_CENTER, null));
        ShowSecretary(false);
        firstShow?.Invoke();
    }

    protected override void Frame()
    {
        if (IsVIPHighLightAnimating && Clock.RealTime >= VIPHighLightAnimatingTime)
            StopVIPHighLight();
    }
}
