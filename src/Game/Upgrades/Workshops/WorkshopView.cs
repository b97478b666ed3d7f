namespace Game.Upgrades.Workshops;

/// <summary>What all workshops have: the top bar with gold and the count of cards, a tray, and the grid of cards beside it.</summary>
public abstract class WorkshopView : Component
{
    private const string PickerHint = "fte_hint_card_picker_";

    public TopStatusBar TopBar = null!;
    public UICardPage picker = null!;
    public DropArea tray = null!;

    /// <summary>The key of the screen's title.</summary>
    public string title = "";

    /// <summary>The cards on offer and the one that is upgraded.</summary>
    protected virtual IEnumerable<DeckItemVO?> Cards => picker.itemsVo?.Select(item => item.data) ?? [];

    /// <summary>The chosen cards that the upgrade uses up.</summary>
    protected virtual IEnumerable<DeckItemVO> Spent => [];

    protected static int Gold => PlayerInfoProxy.GetPlayerInfo()?.gold ?? 0;

    public static PageEventHandlerResult Marked => new(PageEventHandlerResultId.MARK, new SimpleEventArgs(true));

    protected static PageEventHandlerResult ShowInfo => new(PageEventHandlerResultId.SHOWINFO);

    /// <summary>The card ids of a tutorial's "fte_hint_card_picker_16,17"; none for other hints.</summary>
    private static IEnumerable<int> HintedCards(string hint) => hint.StartsWith(PickerHint, StringComparison.Ordinal)
        ? hint[PickerHint.Length..].Split(',').Select(id => int.Parse(id, System.Globalization.CultureInfo.InvariantCulture))
        : [];

    /// <summary>Why a card can't be given up; null when it can.</summary>
    public static PageEventHandlerResult? RefusalOf(DeckItemVO card) =>
        card.IsLocked ? Error(ECardPageErrorType.CARD_LOCKED) : card.IsParted ? Error(ECardPageErrorType.CARD_IN_PARTY) : null;

    /// <summary>The card that a table's drag-out event tells of.</summary>
    public static DeckItemVO? Leaving(SimpleEventArgs args) => args.data is List<object> and [_, DeckItemVO card] ? card : null;

    /// <summary>Asks whether a valuable card is really to go. Only a yes leaves it where it is.</summary>
    public static void AskToGiveUp(string key, Action takeBack)
    {
        var question = ConfirmationExtension.GetConfirmationVO(key).SetCancelClickHandler(takeBack);
        question.Dismissed = takeBack;
        question.ShowConfirmView();
    }

    public static void ExplainCardCount()
    {
        string text = DataStr.getString("chrome.card.confirmation");
        if (ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP) && PlayerInfoProxy.Instance is { } player)
            text += "\n" + GDSProxy.Instance.GetVIPMoreDeckString(player.GetVipLevel());
        ConfirmationExtension.TellText(text);
    }

    /// <summary>Slots show changed copies of their cards, and hand these to the profile.</summary>
    public void TakeLock(DeckItemVO changed)
    {
        foreach (var card in Cards.Concat(Spent).Where(card => card?.gid == changed.gid))
            card!.TakeLock(changed);
    }

    /// <summary>Cards may have been locked or unlocked meanwhile.</summary>
    public virtual void OnMediatorReturn()
    {
        foreach (var card in Spent.Where(card => card.IsLocked).ToList())
            TakeBack(card);
        picker.SetRareSortAsCache();
    }

    /// <summary>
    /// Remembers the cards on the tray. The action puts them back once the screen has been filled anew, but for those that are gone or may
    /// no longer be given up.
    /// </summary>
    public virtual Action KeepChoice() => static () => { };

    /// <summary>
    /// Shows the tutorial the tiles that it asks for. Where none of these cards can do what the lesson is about, another may.
    /// </summary>
    public void PongHintedCards(string hint)
    {
        int[] ids = [.. HintedCards(hint)];
        if (ids.Length == 0)
            return;
        DeckItemVO[] fit = [.. picker.curItemsVo?.Select(item => item.data!).Where(IsFitForLesson) ?? []];
        DeckItemVO?[] cards = [.. ids.Select(id => Array.Find(fit, card => card.id == id))];
        if (Array.TrueForAll(cards, card => card == null))
            cards = [ChooseStandIn(fit)];
        foreach (var card in cards.OfType<DeckItemVO>())
        {
            if (picker.PingItemFromAll(card) is { } tile)
                Send(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, tile);
        }
    }

    /// <summary>The card of the same id that is on offer now.</summary>
    protected DeckItemVO? FindAgain(DeckItemVO? card) => picker.itemsVo?.Find(item => item.data?.gid == card?.gid)?.data;

    /// <summary>The cards of these that can still be given up, marked on their tiles.</summary>
    protected IEnumerable<DeckItemVO> MarkAgain(IEnumerable<DeckItemVO> cards)
    {
        foreach (var card in cards.Select(FindAgain).OfType<DeckItemVO>().Where(card => RefusalOf(card) == null))
        {
            picker.SetItemMarked(card, true);
            yield return card;
        }
    }

    /// <summary>Puts one of the <see cref="Spent"/> cards back on offer.</summary>
    protected virtual void TakeBack(DeckItemVO card)
    {
    }

    /// <summary>Shows what the upgrade costs and whether the player can pay.</summary>
    protected virtual void UpdatePrice()
    {
    }

    /// <summary>Whether the card can be dragged where the running lesson wants one.</summary>
    protected virtual bool IsFitForLesson(DeckItemVO card) => true;

    protected virtual DeckItemVO? ChooseStandIn(DeckItemVO[] fit) => null;

    protected static PageEventHandlerResult Error(ECardPageErrorType why) => new(PageEventHandlerResultId.ERROR, new SimpleEventArgs(why));

    protected static void Send(string notification, object? body = null) => ApplicationFacade.Instance.SendNotification(notification, body);

    protected static void ShowTip(string key, Action? closed = null) =>
        ConfirmationExtension.GetConfirmationVOWithOneButton(key).SetGoneHandler(closed).ShowConfirmView();

    /// <summary>Shows a price in gold, "-" for none, and lets the button work only when it can be paid.</summary>
    protected static void ShowCost(Label label, PictureButton button, long cost)
    {
        label.Text = cost == 0 ? "-" : Utils.IntToString(cost);
        label.Color = cost > Gold ? Means.Lacking : Color.White;
        button.isEnabled = cost != 0 && cost <= Gold;
    }

    /// <summary>Takes a chosen card off a table, even from beyond its window, and takes the mark off its tile.</summary>
    protected void TakeBack(StorageTable table, DeckItemVO? card)
    {
        if (card == null)
            return;
        table.DragOutItem(card);
        picker.CancelSingleItemMarked(card);
        table.NotifyUpdate();
    }

    protected override void Created()
    {
        TopBar.SetClickResponse(EStatusComponentID.ESC_CardNum, _ => ExplainCardCount());
        this.FollowMeans(UpdatePrice);
    }

    protected override void Enabled()
    {
        TopBar.HideAll();
        TopBar.ShowTitle(true, DataStr.getString(title));
        TopBar.SetStatusValue(EStatusComponentID.ESC_Gold);
        TopBar.SetStatusValue(EStatusComponentID.ESC_CardNum);
        TopBar.TakeBackKey(true);
    }

    protected override void Disabled() => TopBar.TakeBackKey(false);
}
