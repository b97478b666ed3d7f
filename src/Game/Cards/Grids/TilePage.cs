namespace Game.Cards.Grids;

/// <summary>A page of tiles in rows, around the page's middle.</summary>
public abstract class TilePage<TItem, TTile> : Component where TItem : class where TTile : PageTile<TItem>
{
    private TTile[] cardPageItems = [];
    private int column = 1;
    private Vector2 itemPadding;

    public int itemCount => cardPageItems.Length;

    /// <summary>The number of the page that this one stands for now.</summary>
    internal int Number { get; set; } = -1;

    /// <summary>Whether its tiles have to be filled anew.</summary>
    internal bool IsOld { get; set; }

    /// <summary>The room that a tile takes, its padding included.</summary>
    public static Vector2 CellOf(TTile template, Vector2 padding)
    {
        var size = template.Get<TouchBox>() is { } box ? new Vector2(box.Size.X, box.Size.Y) : Bounds.Of(template).Size;
        return size + padding * 2;
    }

    public void SetRowAndColumn(int row, int column, Vector2 itemPadding)
    {
        this.column = column;
        this.itemPadding = itemPadding;
        cardPageItems = new TTile[row * column];
    }

    /// <summary>Makes the tiles.</summary>
    /// <param name="bind">Ties a new tile to its owner.</param>
    public void InitCollect(TTile template, Action<TTile> bind)
    {
        var cell = CellOf(template, itemPadding);
        int rows = itemCount / column;
        for (int i = 0; i < itemCount; i++)
        {
            var place = new Vector2(i % column - (column - 1) / 2f, (rows - 1) / 2f - i / column);
            var tile = cardPageItems[i] = template.Copy(Object, new Vector3(place * cell, 0));
            bind(tile);
            tile.SetActive(true);
            tile.OnCreatedReset();
        }
    }

    /// <summary>Shows an item, or an empty place, on the tile with this number.</summary>
    public TTile SetItemContent(int index, TItem? data)
    {
        cardPageItems[index].SetContent(data, true);
        return cardPageItems[index];
    }

    public TTile? GetItemByIndex(int index) => cardPageItems.ElementAtOrDefault(index);

    public void Clear() => ForEachItems(static tile => tile.SetContent(null, true));

    public void ForEachItems(Action<TTile>? action)
    {
        if (action != null)
            Array.ForEach(cardPageItems, action);
    }

    /// <summary>The first tile that fits, and its place; none and -1 without one.</summary>
    protected TTile? Find(Predicate<TTile> fits, out int index)
    {
        index = Array.FindIndex(cardPageItems, fits);
        return index < 0 ? null : cardPageItems[index];
    }
}
