namespace Game.Cards.Grids;

/// <summary>A page of the card grid.</summary>
public sealed class UICardPageItemCollect : TilePage<UICardPageItemVO, UICardPageItem>
{
    public UICardPageItem? GetItemByGid(int gid) => GetItemByGid(gid, out _);

    public UICardPageItem? GetItemByGid(int gid, out int index) => Find(tile => tile.GetInnerData()?.gid == gid, out index);

    public UICardPageItem? GetItemById(int id) => GetItemById(id, out _);

    public UICardPageItem? GetItemById(int id, out int index) => Find(tile => tile.GetInnerData()?.id == id, out index);
}
