namespace Game.Home.Flags;

public sealed class FlagPage : Component
{
    public const int MAX_COUNT = 24;

    public Grid tableRoot = null!;
    public FlagItem prefabItem = null!;

    private readonly List<FlagItem> itemList = [];

    /// <summary>Shows the flags after the given one, as far as there are any.</summary>
    public void SetContent(int before, int flagCount)
    {
        for (int i = 0; i < MAX_COUNT; i++)
        {
            if (itemList.Count == i)
                itemList.Add(prefabItem.Copy(tableRoot.Object));
            int id = before + i + 1;
            itemList[i].SetContent(id <= flagCount ? id : FlagItem.None);
        }

        tableRoot.Reposition();
    }

    public void Highlight(int flagId)
    {
        foreach (var item in itemList)
            item.IsHighlighted = item.flagId == flagId;
    }
}
