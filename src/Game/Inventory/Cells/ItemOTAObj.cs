namespace Game.Inventory.Cells;

/// <summary>An <see cref="ItemObj"/> for screens that also set the icon by its path.</summary>
public sealed class ItemOTAObj : ItemObj
{
    public void SetOTAItem(string path) => image.ShowPath(path, isDownloaded: true);

    public void SetLocalItem(string path) => image.ShowPath(path, isDownloaded: false);
}
