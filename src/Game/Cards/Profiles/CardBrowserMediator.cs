namespace Game.Cards.Profiles;

/// <summary>
/// The profile of a card. Any screen opens it by sending "showCardBrowser" with the card's record; the other ways differ in
/// what lies beneath and in what the tool bar offers.
/// </summary>
[StartupMediator(16, ApplicationFacade.MODULE_CARD_BROWSER)]
public partial class CardBrowserMediator : ModuleMediator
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

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.SHOW_CARD_BROWSER,
        ApplicationFacade.SHOW_CARD_BROWSER_FROM_EXCHANGE_SHOP,
        ApplicationFacade.SHOW_CARD_BROWSER_FROM_GACHA,
        ApplicationFacade.SHOW_CARD_BROWSER_FROM_COMBO,
        ApplicationFacade.SHOW_CARD_BROWSER_FROM_DAILY_QUEST,
        ApplicationFacade.SHOW_CARD_BROWSER_FROM_FTE_CARD_REWARD,
        ApplicationFacade.SHOW_CARD_BROWSER_FROM_DRAW_CARD,
        ApplicationFacade.GET_CARD_DETAIL_OK,
        ApplicationFacade.TOOGLE_CARD_LOCK_OK,
        ApplicationFacade.MENU_OPTION_CARD_BROWSER_LOCK,
        ApplicationFacade.CARD_BROWSER_SWITCH_FOIL,
        ApplicationFacade.MENU_OPTION_MERGE_WITH_HERO,
        ApplicationFacade.MENU_OPTION_CARD_BROWSER_BACK,
        ApplicationFacade.FTE_PING_HOLE_MASK_OBJECT,
        ApplicationFacade.FTE_PING_HINT_OBJECT,
        ApplicationFacade.FTE_PING_HINT_OBJECT_CLICK_FINISH,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.SHOW_CARD_BROWSER, DeckItemVO card):
                FlyIn(card, FromScreen);
                break;
            case (ApplicationFacade.SHOW_CARD_BROWSER_FROM_EXCHANGE_SHOP, DeckItemVO card):
                FlyIn(card, FromShop);
                break;
            case (ApplicationFacade.SHOW_CARD_BROWSER_FROM_GACHA, DeckItemVO card) when !CardBrowser.bCouldNotBeShown:
                PopOpenProfile();
                Open(CopyOf(card), card, FromSummon);
                break;
            case (ApplicationFacade.SHOW_CARD_BROWSER_FROM_COMBO, DeckItemVO card) when !CardBrowser.IsInAnimation:
                Open(CopyOf(card), card, FromCombo);
                break;
            case (ApplicationFacade.SHOW_CARD_BROWSER_FROM_DAILY_QUEST, DeckItemVO card)
                when !CardBrowser.IsInAnimation && !CardBrowser.bCouldNotBeShown:
                Open(CopyOf(card), card, FromCombo);
                break;
            case (ApplicationFacade.SHOW_CARD_BROWSER_FROM_FTE_CARD_REWARD or ApplicationFacade.SHOW_CARD_BROWSER_FROM_DRAW_CARD, string id)
                when !CardBrowser.bCouldNotBeShown && GDSProxy.Instance.GetCardDeckItemVO(id) is { } card:
                Open(card, card, FromId);
                break;
            case (ApplicationFacade.GET_CARD_DETAIL_OK, CardDetailVO { detail: { } card }) when isActive && !CardBrowser.bCouldNotBeShown:
                data = actualData = card;
                view.SetContent(card, animate: false);
                break;
            case (ApplicationFacade.TOOGLE_CARD_LOCK_OK, CardLockVO { lockcard: { } card }):
                TakeLock(card);
                break;
            case (ApplicationFacade.FTE_PING_HOLE_MASK_OBJECT or ApplicationFacade.FTE_PING_HINT_OBJECT
                or ApplicationFacade.FTE_PING_HINT_OBJECT_CLICK_FINISH, string name) when isActive:
                AnswerTutorial(notification.Name, name);
                break;
            default:
                UseMenu(notification.Name);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        if (!CardBrowser.IsInAnimation && data != null)
            view.SetContent(data, animate: false);
        MainContainer.SetDefaultBackGround();
        if (!CardBrowser.IsLockingOn)
        {
            MainContainer.HideSideBar();
            return;
        }

        MainContainer.MoveUpSideBar(Menu);
        view.RefreshLockButton();
        SwitchMenu();
    }

    private static DeckItemVO CopyOf(DeckItemVO card) => (card is MirrorDeckItemVO ? new MirrorDeckItemVO() : new DeckItemVO()).CopyFrom(card);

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

    private void UseMenu(string button)
    {
        switch (button)
        {
            case ApplicationFacade.MENU_OPTION_CARD_BROWSER_LOCK:
                OnToggleCardLockState();
                break;
            case ApplicationFacade.CARD_BROWSER_SWITCH_FOIL when view.data is { } card:
                card.isFoil = !card.isFoil;
                view.SetContent(card, animate: false);
                break;
            case ApplicationFacade.MENU_OPTION_MERGE_WITH_HERO when view.data is { } card:
                SendNotification(ApplicationFacade.ENHANCE_CARD_PERPARE, card);
                ProxyManager.GetProxy<MergeProxy>()?.GetEnhanceCards();
                break;
            case ApplicationFacade.MENU_OPTION_CARD_BROWSER_BACK when isPeek:
                Close();
                break;
        }
    }

    private void Close()
    {
        MainContainer.HideSideBar();
        Pop();
        if (Summons is { } summons)
            summons.isSingleGacha = false;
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

    private void AnswerTutorial(string question, string name)
    {
        switch (question, name)
        {
            case (ApplicationFacade.FTE_PING_HOLE_MASK_OBJECT, not "fte_hole_class"):
                SendNotification(ApplicationFacade.FTE_PONG_HOLE_MASK_OBJECT, view.FTEDetailRegion(name));
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, _) when view.pingFTEObjext(name) is { } thing:
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CHANGE_POS, thing);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT_CLICK_FINISH, "fte_click_finish_card_browser"):
                SendNotification(ApplicationFacade.FTE_PONG_NO_HINT_OBJECT_CLICK, view.Object);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT_CLICK_FINISH, "fte_click_finish_step3"):
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_CLICK_FINISH, view.pingFTEObjext(CardBrowser.FirstCombo));
                break;
        }
    }
}
