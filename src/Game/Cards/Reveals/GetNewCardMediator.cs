namespace Game.Cards.Reveals;

/// <summary>Shows what the player has just got, one thing after another: cards, equipment and items.</summary>
[StartupMediator(20, ApplicationFacade.MODULE_GET_NEW_CARD)]
public sealed class GetNewCardMediator : ModuleMediator
{
    public const string NAME = "GetNewCardMediator";
    public const string CLEAR_CARD_LIST = "clear_card_list";

    private const string s_getCradDetail = "fte_command_get_new_card_detail";
    private const string sidebarName = "get_new_card";

    private readonly GetNewCardView _view;

    /// <summary>What is still to be shown; the first of them is on screen.</summary>
    private List<object>? cardList;

    private bool curShowSideBar;

    public GetNewCardMediator(GetNewCardView view) : base(NAME, view)
    {
        _view = view;
        view.onClick += OnClick;
        view.onChestOpen += () => SoundHelper.PlaySFX(SoundName.ON_SUMMON_CHESTOPEN);
        view.onCardOut += () => SoundHelper.PlaySFX(SoundName.ON_SUMMON_REVEAL);
        view.onShowSideBar += ShowSideBar;
    }

    private static GachaProxy? Summons => ProxyManager.GetProxy<GachaProxy>();

    public override string GetModuleName() => ApplicationFacade.MODULE_GET_NEW_CARD;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground();
        SoundHelper.PauseBG();
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, s_getCradDetail);
    }

    public override void OnModuleSwitchedOut()
    {
        SoundHelper.ContinueBG();
        Summons?.CoverBoard();
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        ShowSideBar(curShowSideBar);
        Summons?.UncoverBoard();
    }

    [Hears(ApplicationFacade.MODULE_GET_NEW_CARD)]
    private void Open(object? won, string? source)
    {
        cardList = ListOf(won);
        ShowList(source);
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string hint)
    {
        if (isActive && hint != "")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, hint == s_getCradDetail ? _view.CardObject : null);
    }

    [Hears(ApplicationFacade.BUY_ITEM_OK)]
    private void ShowStones()
    {
        if (isActive && _view.isMulitShow)
            _view.RefreshSummonStone();
    }

    [Hears(CLEAR_CARD_LIST)]
    private void Forget() => cardList = null;

    private static List<object> ListOf(object? body) => body switch
    {
        DropVO drop => [.. drop.cardList ?? [], .. drop.equipList ?? []],
        IEnumerable<QuestRewardNewVO> rewards => [.. rewards.SelectMany(Pieces)],
        _ => [.. CardUtils.CardsOf(body)],
    };

    private static IEnumerable<object> Pieces(QuestRewardNewVO reward) =>
        ((object?)reward.card ?? reward.equip) is { } piece ? Enumerable.Repeat(piece, Math.Max(reward.count, 0)) : [reward];

    private void ShowList(string? source)
    {
        if (cardList is not { Count: > 0 } list)
            return;
        Summons?.ForgetCoveredBoard();
        if (!isActive)
            Push();
        _view.showPrompt = source is ApplicationFacade.MODULE_QUESTING or ApplicationFacade.MODULE_PVE_RESULT;
        ShowSideBar(false);
        DeckItemVO[] cards = [.. list.OfType<DeckItemVO>()];
        if (Summons is not { isMultiShow: true } || cards.Length < 2)
        {
            _view.SetContent(list[0], firstIn: true);
            return;
        }

        // The board stands for the first entry; what has no place on it follows one by one.
        var board = cards[..Math.Min(cards.Length, _view.BoardSize)];
        _view.SetContent(board, firstIn: true);
        cardList = [board, .. cards[board.Length..], .. list.Where(static entry => entry is not DeckItemVO)];
    }

    private void OnClick()
    {
        if (cardList is { Count: > 1 })
        {
            cardList.RemoveAt(0);
            _view.SetContent(cardList[0], firstIn: false);
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_get_new_card");
            return;
        }

        Pop();
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_show_card_detail");
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_get_card_close");
        MainContainer.DisableTouchForAWhile();
        _view.Release();
    }

    private void ShowSideBar(bool isShown)
    {
        curShowSideBar = isShown;
        if (isShown)
            MainContainer.MoveUpSideBar(sidebarName);
        else
            MainContainer.HideSideBar();
    }
}
