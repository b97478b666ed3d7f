namespace Game.Asleep.Widgets.Lists;

/// <summary>
/// Shows elements by items that it keeps for the next time. The items hear "SetContent", "Highlight", "SetAction" and
/// "ClearAction"; a grid or table on the list's own object lays them out.
/// </summary>
public sealed class CommonList : Component
{
    public ViewObject ItemPrefab = null!;

    /// <summary>So many items are made at the start.</summary>
    public int defaultPoolSize;

    private readonly List<ViewObject> itemList = [];

    /// <summary>Shows the elements; a factor above 1 highlights them all.</summary>
    public void SetContent(IReadOnlyList<object?>? elements, float factor = 1, IActionHandler? handler = null)
    {
        int count = elements?.Count ?? 0;
        for (int i = 0; i < count; i++)
        {
            var item = i < itemList.Count ? itemList[i] : MakeItem();
            item.Active = true;
            item.Send("SetContent", elements![i], required: true);
            item.Send("Highlight", factor > 1);
            if (handler != null)
                item.Send("SetAction", handler);
            else
                item.Send("ClearAction");
        }

        for (int i = count; i < itemList.Count; i++)
            itemList[i].Active = false;
        Object.Send("Reposition");
    }

    protected override void Created()
    {
        for (int i = 0; i < defaultPoolSize; i++)
            MakeItem();
    }

    private ViewObject MakeItem()
    {
        var item = ItemPrefab.Copy(Object);
        itemList.Add(item);
        return item;
    }
}
