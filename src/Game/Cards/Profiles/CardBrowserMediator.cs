namespace Game.Cards.Profiles;

/// <summary>
/// The profile of a card. Any screen opens it by sending "showCardBrowser" with the card's record; the other ways differ in
/// what lies beneath and in what the tool bar offers.
/// </summary>
[StartupMediator(16, ApplicationFacade.MODULE_CARD_BROWSER)]
public sealed partial class CardBrowserMediator : ModuleMediator
{
    public const string NAME = "CardBrowserMediator";

    private const string Menu = "card_browser";
    private const string LockTag = "card_lock";

    // How the profile was opened.
    private const int FromScreen = 0;
    private const int FromSummon = 1;
    private const int FromCombo = 2;
    private const int FromId = 4;
    private const int FromShop = 5;

    /// <summary>Whether cards can be locked; lists then show which ones are.</summary>
    public static bool canToogleLockCard = true;

    private readonly CardBrowser view;
    private int menuMode;

    /// <summary>The record on show: a copy, so that a look at the foil changes nobody else's card.</summary>
    private DeckItemVO? data;

    /// <summary>The record of the screen that opened the profile.</summary>
    private DeckItemVO? actualData;

    public CardBrowserMediator(CardBrowser view) : base(NAME, view)
    {
        this.view = view;
        view.cardClickHandler += card => SendNotification(ApplicationFacade.MODULE_CARD_DETAIL, card);
        view.eventHandler += OnEvent;
    }

    private static GachaProxy? Summons => ProxyManager.GetProxy<GachaProxy>();

    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_BROWSER;

    public override void OnRegister() => view.comboCardClickHandler += OnComboCardClick;

    public override void OnModuleSwitchedIn()
    {
        if (!CardBrowser.IsInAnimation && data != null)
            view.SetContent(data, animate: false);
        MainContainer.SetBackground("Bg/bg_deck");
        if (!CardBrowser.IsLockingOn)
        {
            MainContainer.HideSideBar();
            return;
        }

        MainContainer.MoveUpSideBar(Menu);
        view.RefreshLockButton();
        SwitchMenu();
    }

    /// <summary>The profile opens over an editor whose cards the player has only borrowed.</summary>
    private static bool IsOverBorrowedCards => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() == ApplicationFacade.MODULE_NEW_DECK_EDITOR
        && CommonProxyProvider.DeckProxy!.Mode.LendsCards;

    /// <summary>What isn't the player's own stays a stored card, which can't be locked.</summary>
    private static DeckItemVO CopyOf(DeckItemVO card) =>
        (card is MirrorDeckItemVO || IsOverBorrowedCards ? new MirrorDeckItemVO() : new DeckItemVO()).CopyFrom(card);

    [Hears(ApplicationFacade.SHOW_CARD_BROWSER)]
    private void ShowFromScreen(DeckItemVO card) => FlyIn(card, FromScreen);

    [Hears(ApplicationFacade.SHOW_CARD_BROWSER_FROM_EXCHANGE_SHOP)]
    private void ShowFromShop(DeckItemVO card) => FlyIn(card, FromShop);

    [Hears(ApplicationFacade.SHOW_CARD_BROWSER_FROM_GACHA)]
    private void ShowFromSummon(DeckItemVO card)
    {
        if (CardBrowser.bCouldNotBeShown)
            return;
        PopOpenProfile();
        Open(CopyOf(card), card, FromSummon);
    }

    [Hears(ApplicationFacade.SHOW_CARD_BROWSER_FROM_COMBO)]
    private void ShowFromCombo(DeckItemVO card)
    {
        if (!CardBrowser.IsInAnimation)
            Open(CopyOf(card), card, FromCombo);
    }

    [Hears(ApplicationFacade.SHOW_CARD_BROWSER_FROM_DAILY_QUEST)]
    private void ShowFromDailyQuest(DeckItemVO card)
    {
        if (!CardBrowser.bCouldNotBeShown)
            ShowFromCombo(card);
    }

    [Hears(ApplicationFacade.SHOW_CARD_BROWSER_FROM_FTE_CARD_REWARD, ApplicationFacade.SHOW_CARD_BROWSER_FROM_DRAW_CARD)]
    private void ShowKind(string id)
    {
        if (!CardBrowser.bCouldNotBeShown && GDSProxy.Instance.GetCardDeckItemVO(id) is { } card)
            Open(card, card, FromId);
    }

    [Hears(ApplicationFacade.GET_CARD_DETAIL_OK)]
    private void ShowDetail(CardDetailVO reply)
    {
        if (reply.detail is not { } card || !isActive || CardBrowser.bCouldNotBeShown)
            return;
        data = actualData = card;
        view.SetContent(card, animate: false);
    }

    /// <summary>Covers the screen beneath, which is hidden when the card has arrived.</summary>
    private void FlyIn(DeckItemVO card, int mode)
    {
        if (CardBrowser.IsInAnimation || CardBrowser.bCouldNotBeShown)
            return;
        PopOpenProfile();
        (data, actualData, menuMode) = (CopyOf(card), card, mode);
        Push(needBottom: true);
        UpdateBottomModuleState(false);
        view.SetContent(data, animate: true);
    }

    private void Open(DeckItemVO shown, DeckItemVO original, int mode)
    {
        (data, actualData, menuMode) = (shown, original, mode);
        Push();
        view.SetContent(shown, animate: false);
    }

    private void PopOpenProfile()
    {
        if (isPeek)
            Pop();
    }

    /// <summary>Leaves the buttons that fit the lesson, or the way in which the profile was opened.</summary>
    private void SwitchMenu()
    {
        bool isLesson = TutorialState.AnswersForServer;
        ToolBarPanelHelper.ShowButton("fte", isLesson);
        ToolBarPanelHelper.ShowButton("normal", !isLesson);
        if (menuMode == FromShop)
            ToolBarPanelHelper.ShowButton(LockTag, false);
    }

    [Hears(ApplicationFacade.CARD_BROWSER_SWITCH_FOIL)]
    private void SwitchFoil()
    {
        if (view.data is not { } card)
            return;
        card.isFoil = !card.isFoil;
        view.SetContent(card, animate: false);
    }

    [Hears(ApplicationFacade.MENU_OPTION_MERGE_WITH_HERO)]
    private void Enhance()
    {
        // The workshop leads home.
        if (view.data != null)
            DeckManagerPanelMediator.LeaveParty(() => ProxyManager.GetProxy<MergeProxy>()?.GetEnhanceCards());
    }

    [Hears(ApplicationFacade.MENU_OPTION_CARD_BROWSER_BACK)]
    private void Close()
    {
        if (!isPeek)
            return;
        MainContainer.HideSideBar();
        Pop();
        Summons?.Leave(SummonStage.Single);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_card_browser_close");
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_finish_stage0");
        view.ResetData();
    }

    private void OnEvent(string name, object? body)
    {
        switch (name, body)
        {
            case (CardBrowser.FlownIn, _) when isActive && view.data is { } card:
                ProxyManager.GetProxy<ModuleStackProxy>()?.ShowModule(false, 1);
                view.SetContent(card, animate: false);
                break;
            case (CardBrowser.ComboCard, DeckItemVO card) when isActive:
                Pop(bShowNext: false);
                view.ResetData();
                SendNotification(ApplicationFacade.SHOW_CARD_BROWSER_FROM_COMBO, card);
                break;
            case (CardBrowser.StatsLesson, _) when isActive && TutorialState.IsFirstStageOver && menuMode != FromShop:
                SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_card_stats");
                break;
        }
    }

    private void OnComboCardClick(object? sender, SimpleEventArgs clicked)
    {
        if (clicked.data is int id)
            ProxyManager.GetProxy<CardProxy>()?.GetCardDetail(id);
    }

    [Hears(ApplicationFacade.FTE_PING_HOLE_MASK_OBJECT)]
    private void PointAtRegion(string name)
    {
        if (isActive && name != "fte_hole_class")
            SendNotification(ApplicationFacade.FTE_PONG_HOLE_MASK_OBJECT, view.FTEDetailRegion(name));
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string name)
    {
        if (isActive && view.pingFTEObjext(name) is { } thing)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CHANGE_POS, thing);
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT_CLICK_FINISH)]
    private void PointAtNext(string clicked)
    {
        if (!isActive)
            return;
        if (clicked == "fte_click_finish_card_browser")
            SendNotification(ApplicationFacade.FTE_PONG_NO_HINT_OBJECT_CLICK, view.Object);
        else if (clicked == "fte_click_finish_step3")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_CLICK_FINISH, view.pingFTEObjext(CardBrowser.FirstCombo));
    }
}
