namespace Game.Inventory.Stacks;

/// <summary>Sixteen cells that show a part of a screen's stacks and tell of taps.</summary>
public sealed class InventoryBackpackPage : Component
{
    public const int MAX_STACK_NUM_IN_PAGE = 16;

    public Grid ItemsRoot = null!;
    public CommonReward ItemPrefab = null!;

    [SetByCode, NotCopied] public ItemSelectedDelegate? OnItemSelected;

    private readonly List<CommonReward> itemList = [];

    /// <param name="onlySelect">The screen has made the selection, not the player.</param>
    public delegate void ItemSelectedDelegate(CommonReward? cell, int index, bool onlySelect);

    /// <summary>The index of the stack in the first cell.</summary>
    public int DataOffset { get; private set; }

    public IReadOnlyList<CommonReward> ItemList => itemList;

    [SetByCode, NotCopied] public CommonReward? SelectedItem { get; set; }

    public void InitItemList()
    {
        while (itemList.Count < MAX_STACK_NUM_IN_PAGE)
        {
            var cell = ItemPrefab.Copy(ItemsRoot.Object, new Vector3(0, 0, -1));
            TouchEvents.Of(cell).Click = _ => OnItemClicked(cell);
            itemList.Add(cell);
        }

        ItemsRoot.Reposition();
    }

    public void SetContent(IReadOnlyList<QuestRewardNewVO?> stacks, int offset)
    {
        SelectedItem = null;
        DataOffset = offset;
        for (int i = 0; i < itemList.Count; i++)
        {
            var stack = stacks.ElementAtOrDefault(offset + i);
            itemList[i].SetContent(stack);
            itemList[i].Get<SubscriptionRewardNotifier>()?.setRedAlert(InventoryView.IsSubscriptionBox(stack) && stack.extra!.param1 == 1);
        }
    }

    /// <summary>A second tap on the selected card opens its profile.</summary>
    public void OnItemClicked(CommonReward cell)
    {
        if (cell.IsEmpty)
            return;
        if (cell == SelectedItem && cell.Data?.card is { } card)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, card);
        Select(cell, onlySelect: false);
    }

    /// <summary>Selects the filled cell nearest to one, or the first of all without one. False when there is no other filled cell.</summary>
    /// <param name="laterFirst">Look behind the cell before looking in front of it.</param>
    public bool SelectNextValidItem(CommonReward? cell, bool laterFirst)
    {
        var cells = laterFirst ? [.. Enumerable.Reverse(itemList)] : itemList;
        int place = cell == null ? 0 : Math.Max(cells.IndexOf(cell), 0);
        if ((cells.Take(place).LastOrDefault(IsOther) ?? cells.Skip(place).FirstOrDefault(IsOther)) is not { } next)
            return false;
        Select(next, onlySelect: true);
        return true;

        bool IsOther(CommonReward other) => other != cell && !other.IsEmpty;
    }

    /// <summary>Selects the cell that shows this very stack, if there is one.</summary>
    public void SelectItem(QuestRewardNewVO stack)
    {
        if (itemList.Find(cell => cell.Data == stack) is { } found && found != SelectedItem)
            Select(found, onlySelect: true);
    }

    /// <summary>Lights the cells of these stacks and no others.</summary>
    public void MarkItems(IReadOnlySet<QuestRewardNewVO> marked) =>
        itemList.ForEach(cell => cell.Highlight(cell.Data is { } stack && marked.Contains(stack)));

    public CommonReward? getCommonRewardAt(int index) => itemList.ElementAtOrDefault(index - DataOffset);

    private void Select(CommonReward cell, bool onlySelect)
    {
        SelectedItem = cell;
        OnItemSelected?.Invoke(cell, DataOffset + itemList.IndexOf(cell), onlySelect);
    }
}
