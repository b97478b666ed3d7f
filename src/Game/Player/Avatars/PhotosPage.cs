namespace Game.Player.Avatars;

/// <summary>A page of avatars.</summary>
public sealed class PhotosPage : Component
{
    public const int MAX_COUNT = 16;

    public Grid tableRoot = null!;
    public PhotoItem prefabItem = null!;

    private readonly List<PhotoItem> itemList = [];

    public void SetContent(List<PhotoInfo> photos, int first)
    {
        PhotoInfo?[] shown = [.. Enumerable.Range(first, MAX_COUNT).Select(photos.ElementAtOrDefault)];
        Utils.SetListContent(prefabItem, tableRoot.Object, itemList, shown, (_, cell, photo) => cell.SetContent(photo));
        tableRoot.Reposition();
    }

    public void UpdateHighlight(PhotoInfo? selected) => itemList.ForEach(cell => cell.UpdateHighlight(selected));
}
