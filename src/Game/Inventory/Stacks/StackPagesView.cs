namespace Game.Inventory.Stacks;

/// <summary>What backpack and card vault have in common: pages of stacks, and beside them the selected one with a count to choose.</summary>
public abstract class StackPagesView : Component, ISetByPlayer
{
    /// <summary>Seconds for which the buttons rest after something was used or collected.</summary>
    public const float TRIGGER_CD_DURATION = 1;

    protected const int PageSize = InventoryBackpackPage.MAX_STACK_NUM_IN_PAGE;
    protected const string HeadingLine = "[FFF1A4]";
    protected const string PlainLine = "\n[FFFFFF]";

    private const string OriginLine = "\n[E08000]";
    private const int PageViews = 3;

    public UIDraggablePages DraggablePages = null!;
    public InventoryBackpackPage PagePrefab = null!;
    public float PagesPadding = 10;
    public CommonReward ItemPreviewObj = null!;
    public ScrollPanel DescriptionPanel = null!;
    public Label DescriptionLabel = null!;

    public NumberAdjustmentController NumberAdjustment = null!;
    public ItemSellView sellBox = null!;
    public TopStatusBar TopBar = null!;

    /// <summary>Shown while there is nothing at all.</summary>
    public ViewObject emptyHint = null!;
    public Label pageLabel = null!;

    /// <summary>How many of each stack came from other realms. By the stack itself, for sorting moves it.</summary>
    private readonly Dictionary<QuestRewardNewVO, int> NumbersOfGlobal = [];

    /// <summary>An emptied stack leaves a null, so that the others keep their places.</summary>
    public List<QuestRewardNewVO?> StackData { get; protected set; } = [];

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    public int CurrentPageIndex { get; private set; }

    public QuestRewardNewVO? CurrentSelectedData { get; private set; }

    /// <summary>All that have cells: the current page and its neighbours.</summary>
    protected List<InventoryBackpackPage> Pages { get; } = [];

    protected InventoryBackpackPage? CurrentPage { get; private set; }

    protected CommonReward? CurrentSelectedItem { get; private set; }

    protected float TriggerCDTimer { get; set; }

    /// <summary>The key of the text that a tap on the number of stacks shows.</summary>
    protected abstract string SpaceText { get; }

    /// <param name="index">-1 selects nothing.</param>
    public void OnItemSelected(CommonReward? cell, int index, bool onlySelect)
    {
        CurrentSelectedItem.OrNone()?.Highlight(false);
        CurrentSelectedItem = cell;
        Pages.ForEach(page => page.SelectedItem = cell);
        cell?.Highlight(true);

        var stack = CurrentSelectedData = StackData.ElementAtOrDefault(index);
        ItemPreviewObj.SetContentCustomly(stack);
        DescriptionLabel.Text = stack == null ? "" : HeadingLine + NameOf(stack) + Describe(stack);
        DescriptionPanel.ResetPosition();
        NumberAdjustment.Thing = IdOf(stack);
        NumberAdjustment.Max = stack == null ? 1 : MostAtOnce(stack);
        NumberAdjustment.ResetValue();
        if (stack != null)
            Selected(stack, onlySelect);
    }

    public void CleanCurrentSelected() => OnItemSelected(null, -1, false);

    public void SelectedFirstItem()
    {
        if (CurrentPage?.SelectNextValidItem(null, laterFirst: false) != true)
            CleanCurrentSelected();
    }

    public void UpdateStatusBar()
    {
        int stacks = InventoryView.GetValidStackNum(StackData);
        TopBar.SetStatusValue(EStatusComponentID.ESC_InventoryStackNum, [stacks]);
        emptyHint.Active = stacks == 0;
        pageLabel.Text = DataStr.getString("inventory.page", CurrentPageIndex + 1, DraggablePages.MaxPageNum);
    }

    protected static int PagesFor(int places) => Math.Max(1, (places + PageSize - 1) / PageSize);

    protected abstract string? NameOf(QuestRewardNewVO stack);

    /// <summary>All else there is to say, in lines that begin with a break.</summary>
    protected abstract string Describe(QuestRewardNewVO stack);

    /// <summary>The largest count that the picker offers.</summary>
    protected abstract int MostAtOnce(QuestRewardNewVO stack);

    protected abstract void Selected(QuestRewardNewVO stack, bool onlySelect);

    protected abstract void UpdateButtons();

    protected virtual void RaiseItemClick(CommonReward? cell, int index, bool onlySelect) => OnItemSelected(cell, index, onlySelect);

    protected virtual void PageSwitched(int page, ViewObject? pageView)
    {
        CurrentPageIndex = page;
        CurrentPage = pageView?.Get<InventoryBackpackPage>();
        if (CurrentSelectedData is { } stack)
            CurrentPage?.SelectItem(stack);
        UpdateStatusBar();
    }

    protected virtual void RemoveItemInList(int index) => StackData[index] = null;

    /// <summary>Cuts a reply into stacks; without one there are none.</summary>
    protected void TakeStacks(InventoryVO? reply)
    {
        var stacks = InventoryView.ExpandStackData(reply?.properties);
        StackData = [.. stacks];
        NumbersOfGlobal.Clear();
        foreach ((var stack, int number) in stacks.Zip(InventoryView.ExpandGlobalNumbersForStack(reply?.properties, reply?.numbersOfGlobal)))
            NumbersOfGlobal[stack] = number;
        CurrentSelectedData = IsHeld && CurrentSelectedData is { } selected ? StackData.Find(stack => IdOf(stack) == IdOf(selected)) : null;
    }

    /// <summary>Makes the pages anew and selects the first stack, unless the player is looking at another.</summary>
    protected void BuildPages(int count, int mostMarks)
    {
        Pages.Clear();
        var selected = IsHeld ? CurrentSelectedData : null;
        CurrentSelectedData = null;
        var size = PagePrefab.Get<TouchBox>()!.Size;
        DraggablePages.InitPage(
            count, new Vector2(size.X, size.Y + PagesPadding), PageViews, CreatePageView, SetPageContent, PageSwitched, mostMarks);
        DraggablePages.SetCurrentPage(0);
        if (selected == null)
            SelectedFirstItem();
        else
            OnItemSelected(CellOf(StackData.IndexOf(selected)), StackData.IndexOf(selected), onlySelect: true);
    }

    /// <summary>Every page view shows again the stacks of the page that it stands for.</summary>
    protected void RefillPages() => Pages.ForEach(page => page.SetContent(StackData, page.DataOffset));

    /// <summary>Takes this many off the selected stack. When none are left, its nearest neighbour is selected.</summary>
    protected void TakeFromSelected(int count)
    {
        if (CurrentSelectedData is not { } stack)
            return;
        int index = StackData.IndexOf(stack);
        stack.SetCount(Math.Max(0, stack.count - count));
        NumbersOfGlobal[stack] = Math.Min(NumbersOfGlobal.GetValueOrDefault(stack), stack.count);
        if (stack.count == 0)
            RemoveItemInList(index);

        // The player may have turned the pages since, and the cell then stands for another stack.
        var cell = CellOf(index);
        cell?.Refresh();
        if (stack.count > 0)
            OnItemSelected(cell, index, false);
        else if (CurrentPage?.SelectNextValidItem(cell, laterFirst: true) != true)
            CleanCurrentSelected();
        UpdateStatusBar();
    }

    /// <summary>A line for the units from other realms and one for those from this one, where there are any.</summary>
    protected string OriginsOf(QuestRewardNewVO stack)
    {
        int foreign = NumbersOfGlobal.GetValueOrDefault(stack);
        return Line("common.tag.crossRealmItem", foreign) + Line("common.tag.localItem", stack.count - foreign);

        static string Line(string key, int count) => count > 0 ? OriginLine + DataStr.getString(key, count) : "";
    }

    protected void StartCoolDown()
    {
        TriggerCDTimer = TRIGGER_CD_DURATION;
        UpdateButtons();
    }

    protected override void Created()
    {
        NumberAdjustment.Min = 1;
        NumberAdjustment.OnValueChanged += _ => UpdateButtons();
        TopBar.HideAll();
        TopBar.SetStatusValue(EStatusComponentID.ESC_Gold);
        TopBar.SetStatusValue(EStatusComponentID.ESC_FriendPoints);
        TopBar.SetClickResponse(
            EStatusComponentID.ESC_InventoryStackNum, _ => ConfirmationExtension.Tell(SpaceText));
    }

    protected override void Frame()
    {
        if (TriggerCDTimer <= 0)
            return;
        TriggerCDTimer = Math.Max(0, TriggerCDTimer - Clock.FrameTime);
        if (TriggerCDTimer == 0)
            UpdateButtons();
    }

    protected override void Disabled() => sellBox.ShowIn(false);

    /// <summary>Tells one stack from another. A card's gid doesn't, for stored cards have none.</summary>
    private static (int? Card, int? Level, int? Type, int? Subtype) IdOf(QuestRewardNewVO? stack) =>
        (stack?.card?.id, stack?.card?.level, stack?.Thing?.type, stack?.Thing?.subtype);

    private CommonReward? CellOf(int index) => Pages.Select(page => page.getCommonRewardAt(index)).FirstOrDefault(shown => shown != null);

    private bool CreatePageView(int page, out ViewObject? pageView)
    {
        var made = PagePrefab.Copy(DraggablePages.Object);
        made.OnItemSelected = RaiseItemClick;
        made.InitItemList();
        Pages.Add(made);
        pageView = made.Object;
        return true;
    }

    private void SetPageContent(int page, ref ViewObject pageView, bool isCurrent) =>
        pageView.Get<InventoryBackpackPage>()!.SetContent(StackData, page * PageSize);
}
