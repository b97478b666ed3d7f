namespace Game.Events.Boat;

/// <summary>The cards for a slot of the boat. The tray has a row for each fusion; chosen cards stay in the grid, marked.</summary>
public sealed class MagicBoatMergeView : Component
{
    public const int mergeNeedCount = 6;

    private const string labMax = "MAX";
    private const int Unlimited = 999;

    /// <summary>The seconds that "MAX" leaves the player for the tap on "Fuse".</summary>
    private const int SpareSeconds = 10;

    private const int PagesInView = 3;

    private static readonly Vector2 RowSize = new(350, 209);

    public UICardPage picker = null!;
    public DropArea tray = null!;

    /// <summary>Hears of what the player moves within the rows and drags out of them.</summary>
    public StorageTable table = null!;

    /// <summary>A page for each row.</summary>
    public UIDraggablePages pages = null!;

    /// <summary>The rows around the current one; they take turns.</summary>
    public StorageItemParent[] rows = [];

    public PageThumbCon thumbs = null!;
    public StarRow starRow = null!;
    public PictureButton oneButton = null!;
    public PictureButton maxButton = null!;
    public PictureButton mergeButton = null!;
    public Label maxLabel = null!;
    public Label timeLabel = null!;
    public Label priceLabel = null!;
    public ViewObject noCards = null!;

    /// <summary>The offered cards that nobody will miss. "One" and "MAX" choose among these; others go only where the player drags them.</summary>
    private List<DeckItemVO> plainCards = [];

    private int mStar;
    private int oncePrice;
    private int onceTime;

    private static MagicBoatProxy Boat => MagicBoatProxy.Instance;

    private static int Gold => PlayerInfoProxy.GetPlayerInfo()?.gold ?? 0;

    /// <summary>The chosen cards, in the order in which the rows show them.</summary>
    private List<DeckItemVO> list_InMerge => [.. table.SlotContents?.OfType<DeckItemVO>() ?? []];

    private int CompleteCount => list_InMerge.Count / mergeNeedCount;

    /// <summary>A fusion that is only begun counts too.</summary>
    private int mergeCount => (list_InMerge.Count + mergeNeedCount - 1) / mergeNeedCount;

    private int needTime => onceTime * mergeCount;

    private int PageCount => Math.Max(1, mergeCount);

    private int Possible => MaxCount(plainCards.Count, Gold, oncePrice, Boat.GetTimeUseTimeStamp(), onceTime);

    /// <summary>The fusions for which cards, gold and the event's time suffice.</summary>
    public static int MaxCount(int cards, int gold, int price, long secondsLeft, int seconds)
    {
        long byTime = seconds < 1 ? Unlimited : (seconds > SpareSeconds ? secondsLeft - SpareSeconds : secondsLeft) / seconds;
        return (int)Math.Clamp(byTime, 0, Math.Min(cards / mergeNeedCount, price < 1 ? Unlimited : gold / price));
    }

    /// <param name="restore">Chooses again what was chosen, as far as it is still on offer.</param>
    public void SetContent(int star, List<DeckItemVO> offered, bool restore)
    {
        var byGid = offered.ToDictionary(card => card.gid);
        List<DeckItemVO> kept =
            restore && star == mStar ? [.. list_InMerge.Select(card => byGid.GetValueOrDefault(card.gid)).OfType<DeckItemVO>()] : [];
        (mStar, plainCards) = (star, offered.FindAll(EvolveChain.AutoEnhanceFilter));
        (oncePrice, onceTime) = Boat.GetMergePriceAndTime(star);
        starRow.Show(star);
        noCards.Active = offered.Count == 0;
        oneButton.isEnabled = maxButton.isEnabled = true;
        maxLabel.Text = labMax;
        picker.SetPageContents(offered.ToList(), 0, UICardPage.ResetRareType.ResetAsCache);
        Choose(kept);
    }

    /// <summary>Shows price and time, red where they are too much, and lets the button work only if they aren't.</summary>
    public void CheckMerge()
    {
        bool lacksGold = Gold < (long)oncePrice * mergeCount;
        bool lacksTime = Boat.GetTimeUseTimeStamp() <= needTime;
        mergeButton.isEnabled = CompleteCount > 0 && !lacksGold && !lacksTime;
        priceLabel.Text = Utils.IntToString(oncePrice * CompleteCount);
        priceLabel.Color = lacksGold ? Means.Lacking : Color.White;
        timeLabel.Text = Utils.ts2HMS(onceTime * CompleteCount);
        timeLabel.Color = lacksTime ? Means.Lacking : Color.White;
    }

    protected override void Created()
    {
        table.DragOutDetectHandler = tray.WillCardDragOut;
        table.DragOutHandler += (_, args) => TakeOut(WorkshopView.Leaving(args));
        foreach (var slot in pages.Object.GetAll<StorageItem_Card>(hiddenToo: true))
        {
            slot.storage = table;
            table.slotList.Add(slot);
        }

        pages.OnCurrentPageChangeEvent += ShowRows;
        pages.InitPage(1, RowSize, PagesInView, null, static (_, ref _, _) => { }, null);
        picker.SetHandler(OnDrop, _ => new PageEventHandlerResult(PageEventHandlerResultId.SHOWINFO), OnDragStart, null, OnMarked);
    }

    private PageEventHandlerResult OnDragStart(UICardPageItem tile)
    {
        tray.ShowShine(true);
        return default;
    }

    private PageEventHandlerResult OnDrop(UICardPageItem tile)
    {
        tray.ShowShine(false);
        table.ResetAddSelectedState();
        if (!tray.WillCardDragIn(tile) || tile.GetInnerData() is not { } card || list_InMerge.Contains(card))
            return default;

        table.SlotContents!.Add(card);
        SoundHelper.PlaySFX(SoundName.ON_CARD_PLACE);
        ShowChoice(mergeCount);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_FINISH_DRAGING);
        if (card.IsHighPrice())
            WorkshopView.AskToGiveUp("foil.sell.foilTips", () => TakeOut(card));
        return WorkshopView.Marked;
    }

    private void OnMarked(UICardPageItem tile, bool isMarked)
    {
        if (!isMarked)
            TakeOut(tile.GetInnerData());
    }

    /// <summary>The cards behind it move up, for only full rows are fused.</summary>
    private void TakeOut(DeckItemVO? card)
    {
        if (card == null || !table.SlotContents!.Remove(card))
            return;
        picker.CancelSingleItemMarked(card);
        ShowChoice(pages.CurrentPage);
    }

    private void Choose(List<DeckItemVO> cards)
    {
        table.SlotContents = [.. cards];
        picker.CancelItemsMarked(refreshView: true);
        cards.ForEach(card => picker.SetItemMarked(card, true));
        ShowChoice(mergeCount);
    }

    /// <param name="row">The row to turn the tray to; the last one when there are fewer.</param>
    private void ShowChoice(int row)
    {
        CheckMerge();
        pages.SetMaxPageNum(PageCount);
        pages.SetCurrentPage(row);
    }

    /// <summary>Shows the rows around this one; below the last fusion lies an empty one.</summary>
    private void ShowRows(int page)
    {
        thumbs.SetThumbEnable(PageCount);
        thumbs.SetThumb(page);
        for (int i = page - 1; i < page - 1 + rows.Length; i++)
        {
            var row = rows[(i + rows.Length) % rows.Length];
            row.SetActive(i >= 0 && i <= mergeCount);
            row.SetPosition(new Vector3(0, -RowSize.Y * i, 0));
            row.SetItems(i < 0 ? [] : [.. list_InMerge.Skip(i * mergeNeedCount).Take(mergeNeedCount)]);
        }

        HideEmptySlots();
    }

    /// <summary>The cards of a row overlap, so an empty slot would cover one.</summary>
    private void HideEmptySlots() => table.slotList.ForEach(slot => slot.SetActive(slot.data != null));

    private void TurnPage(int by) => pages.SetCurrentPage(pages.CurrentPage + by);

    private void OnOneClick()
    {
        if (CompleteCount == 0 && TellsWhatIsMissing())
            return;
        Choose([.. (CompleteCount == 0 ? plainCards : list_InMerge).Take(mergeNeedCount)]);
        maxLabel.Text = labMax;
        (oneButton.isEnabled, maxButton.isEnabled) = (false, true);
    }

    private void OnMaxClick()
    {
        if (TellsWhatIsMissing())
            return;
        int count = Possible;
        Choose([.. plainCards.Take(count * mergeNeedCount)]);
        maxLabel.Text = "X" + Utils.IntToString(count);
        (oneButton.isEnabled, maxButton.isEnabled) = (true, false);
    }

    /// <summary>Says why not even one fusion is possible; false when one is.</summary>
    private bool TellsWhatIsMissing()
    {
        if (Possible > 0)
            return false;
        if (plainCards.Count < mergeNeedCount)
            ConfirmationExtension.Tell(picker.itemsVo?.Count >= mergeNeedCount ? "MagicShip.fewPlain" : "MagicShip.few");
        else if (Gold < oncePrice)
            ConfirmationExtension.Tell(LocalizationKey.NOT_ENOUGH_GOLD);
        else
            MagicBoatProxy.TellOutOfTime();
        return true;
    }

    private void OnMergeClick() =>
        Boat.SendServerCardMergeData([.. list_InMerge.Take(CompleteCount * mergeNeedCount).Select(card => card.gid)], mStar, needTime);

    private void OnPreviewClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_GACHA_SUMMARY_ONLYSHOW, new GachaResultVO
    {
        drop = new DropVO { cardList = [.. Boat.GetPreviewCards(mStar)] },
        gachaTopMessage = DataStr.getString(LocalizationKey.MAGICBOAT_TITLE),
        gachaBG = MagicBoatView.BGName,
        showMoudleName = ApplicationFacade.MOUDLE_MAGICBOAT_PREVIEW,
    });
}
