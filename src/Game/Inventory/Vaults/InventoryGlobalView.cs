namespace Game.Inventory.Vaults;

/// <summary>The card vault: cards and items that wait to be taken into the collection or the backpack.</summary>
[StartupView(85, ApplicationFacade.MODULE_GLOBAL_INVENTORY, KeepsDepth = true)]
public sealed partial class InventoryGlobalView : StackPagesView
{
    private const int MostPageMarks = 16;
    private const string CollectPageTag = "collectPage";

    /// <summary>The collect button.</summary>
    public PictureButton LootTrigger = null!;
    public PictureButton sellBoxImageButton = null!;
    public PictureButton collectAllButton = null!;
    public SortSelector sortSelector = null!;

    /// <summary>In place of a description while the player marks cards for a sale.</summary>
    public ViewObject markingHint = null!;

    /// <summary>While it is set, taps come here and select nothing.</summary>
    [SetByCode, NotCopied] public InventoryBackpackPage.ItemSelectedDelegate? ItemClick;

    [SetByCode, NotCopied] public Action<int>? PageChanged;

    /// <summary>The stacks as they were loaded, less those that have left since. Filters choose from these.</summary>
    private List<QuestRewardNewVO> stackDataCache = [];

    /// <summary>Only cards with a chosen number of stars are on show.</summary>
    private bool isFiltered;

    /// <summary>The indexes of the stacks on the current page, emptied ones included.</summary>
    public IEnumerable<int> PageIndexes => Enumerable.Range(CurrentPageIndex * PageSize, PageSize).Where(index => index < StackData.Count);

    protected override string SpaceText => "chrome.backpackSpace.confirmation";

    private static ItemProxy? Items => CommonProxyProvider.ItemProxy;

    public void SetContent(InventoryVO reply)
    {
        TakeStacks(reply);
        stackDataCache = [.. StackData.OfType<QuestRewardNewVO>()];
        isFiltered = false;
        sortSelector.SetRareSortSprite(0);
        sortSelector.ForgetOrder();
    }

    public void Reset() => BuildPages(PagesFor(StackData.Count), MostPageMarks);

    /// <summary>This many of the selected stack were collected or sold; below 0 means as many as the picker shows.</summary>
    public void CollectItemCompleted(int count)
    {
        TakeFromSelected(count < 0 ? NumberAdjustment.CurrentValue : count);
        UpdateToolBar();
    }

    /// <summary>The side bar offers to collect the page while there is something on it.</summary>
    public void UpdateToolBar()
    {
        bool hasStacks = PageIndexes.Any(index => StackData[index] is { count: > 0 });
        Send(ApplicationFacade.ENABLE_SIDE_TOOL_BAR, new SideButtonActionVO(CollectPageTag, hasStacks));
        Send(ApplicationFacade.SET_SIDE_BAR_GRAY, new SideButtonGrayVO(CollectPageTag, !hasStacks));
        UpdateButtons();
    }

    /// <summary>Lights these stacks and no others, also on the pages beside the current one.</summary>
    public void MarkMultiItem(IReadOnlySet<QuestRewardNewVO> marked) => Pages.ForEach(page => page.MarkItems(marked));

    /// <summary>These stacks have left the vault; their places stay empty and nothing is selected.</summary>
    public void RemoveMultiItem(IEnumerable<QuestRewardNewVO> gone)
    {
        HashSet<QuestRewardNewVO> stacks = [.. gone];
        stackDataCache.RemoveAll(stacks.Contains);
        StackData = StackData.ConvertAll(stack => stack != null && stacks.Contains(stack) ? null : stack);
        RefreshView();
    }

    protected override string? NameOf(QuestRewardNewVO stack) => stack.card is { } card ? card.Name : stack.Thing?.fix_name;

    protected override string Describe(QuestRewardNewVO stack)
    {
        if (stack.card is not { } card)
            return PlainLine + stack.Thing?.fix_desc;
        string skill = Utils.IntToString(card.skillId);
        string text = OriginsOf(stack) + "\n" + HeadingLine + DataStr.getString("common.card.lv", card.level);
        return card.skillId == 0
            ? text
            : text + "\n" + HeadingLine + Names.OfSkill(skill) + PlainLine + DataStr.getString("skill.desc." + skill);
    }

    protected override int MostAtOnce(QuestRewardNewVO stack) => stack.count;

    /// <summary>Whoever collects stack after stack needn't wait between them.</summary>
    protected override void Selected(QuestRewardNewVO stack, bool onlySelect)
    {
        InventoryView.PlayInventorySFX(InventoryView.SFX_SELECT, stack.extra?.subtype ?? -1);
        TriggerCDTimer = 0;
        UpdateButtons();
    }

    protected override void UpdateButtons()
    {
        LootTrigger.isEnabled = TriggerCDTimer <= 0 && IsCollectable(CurrentSelectedData);
        sellBoxImageButton.isEnabled = LootTrigger.isEnabled && CurrentSelectedData?.card != null;
        collectAllButton.isEnabled = ItemClick == null && StackData.Exists(IsCollectable);
    }

    protected override void RaiseItemClick(CommonReward? cell, int index, bool onlySelect)
    {
        if (ItemClick == null)
            OnItemSelected(cell, index, onlySelect);
        else if (!onlySelect)
            ItemClick(cell, index, onlySelect);
    }

    protected override void PageSwitched(int page, ViewObject? pageView)
    {
        base.PageSwitched(page, pageView);
        UpdateToolBar();
        PageChanged?.Invoke(page);
    }

    protected override void RemoveItemInList(int index)
    {
        stackDataCache.Remove(StackData[index]!);
        base.RemoveItemInList(index);
    }

    protected override void Created()
    {
        base.Created();
        sortSelector.optionSlectedHandler += (_, choice) => SortBy((SortOptionCfg)choice.data!);
        sortSelector.rareOptionSelectedHandler += (_, choice) => ShowStars((int)choice.data!);
    }

    protected override void FirstShown() => TopBar.ShowTitle(true, DataStr.getString("inventory.vault.title"));

    private static void Send(string notification, object? body = null) => ApplicationFacade.Instance.SendNotification(notification, body);

    private static bool IsCollectable(QuestRewardNewVO? stack) => stack != null && !InventoryView.IsSubscriptionBox(stack);

    private void SellItem()
    {
        if (CurrentSelectedData is { } stack)
            sellBox.SetContent(stack, NumberAdjustment.CurrentValue, ItemSellView.CARD_SALE);
    }

    private void ToggleSortPanel() => sortSelector.Toggle();

    private void RefreshView()
    {
        RefillPages();
        CleanCurrentSelected();
        UpdateStatusBar();
        UpdateToolBar();
    }

    /// <summary>Items follow the cards, in the order that they had.</summary>
    private void SortBy(SortOptionCfg option)
    {
        var byKind = StackData.OfType<QuestRewardNewVO>().ToLookup(stack => stack.card != null);
        QuestRewardNewVO[] cards = [.. byKind[true]];
        SortingCard.TwiceSort(cards, string.IsNullOrEmpty(option.prop) ? "star" : option.prop, option.isDesc);
        Rearrange([.. cards, .. byKind[false]]);
    }

    /// <summary>The stacks stand again in the order in which they came.</summary>
    /// <param name="stars">0 for everything.</param>
    private void ShowStars(int stars)
    {
        isFiltered = stars != 0;
        sortSelector.ForgetOrder();
        Rearrange([.. stackDataCache.Where(
            stack => stars == 0 || (stack.card is { } card && GDSProxy.Instance.gds_GetCard(card.baseId)?.Star == stars))]);
        DraggablePages.SetMaxPageNum(PagesFor(StackData.Count));
        UpdateStatusBar();
        UpdateToolBar();
    }

    private void Rearrange(List<QuestRewardNewVO?> stacks)
    {
        CleanCurrentSelected();
        StackData = stacks;
        RefillPages();
        DraggablePages.SetCurrentPage(0);
        if (ItemClick == null)
            SelectedFirstItem();
    }
}
