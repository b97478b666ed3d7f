namespace Game.Guild.Lists;

/// <summary>A list of guilds that grows a page at a time, by an entry at its end.</summary>
public sealed class GuildList : Component
{
    public Table grid = null!;
    public ScrollPanel dragPanel = null!;
    public GuildScrollViewItem itemPrefab = null!;
    public GuildSeemoreItem seemorePrefab = null!;

    private readonly List<GuildScrollViewItem> rows = [];
    private GuildSeemoreItem? seemoreItem;

    public event Action<GuildItem>? Chosen;

    public event Action? MoreWanted;

    public IReadOnlyList<GuildScrollViewItem> Rows => rows;

    public void Append(IEnumerable<GuildItem> guilds, bool hasMore)
    {
        bool isFirstPage = rows.Count == 0;
        RemoveSeemore();
        foreach (var guild in guilds)
        {
            var row = itemPrefab.Copy(grid.Object);
            row.SetContent(guild);
            row.Clicked += chosen => Chosen?.Invoke(chosen);
            rows.Add(row);
        }

        if (hasMore)
        {
            seemoreItem = seemorePrefab.Copy(grid.Object);
            seemoreItem.SetContent(more: true);
            TouchEvents.Of(seemoreItem).Click = _ => MoreWanted?.Invoke();
        }

        grid.Reposition();
        if (isFirstPage)
            ResetPosition();
    }

    /// <summary>Lets the entry at the end say that nothing follows.</summary>
    public void ShowEnd() => seemoreItem?.SetContent(more: false);

    public void Clear()
    {
        grid.Object.DestroyChildren();
        rows.Clear();
        seemoreItem = null;
    }

    public void ResetPosition() => dragPanel.ResetPosition();

    private void RemoveSeemore()
    {
        seemoreItem?.Object.Destroy();
        seemoreItem = null;
    }
}
