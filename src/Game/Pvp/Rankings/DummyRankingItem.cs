namespace Game.Pvp.Rankings;

/// <summary>A line of the ranking by the arenas' special item.</summary>
public sealed class DummyRankingItem : PlayerRankingItem
{
    public Sprite sp_icon = null!;

    public void SetIcon(int id)
    {
        icon_index.SetActive(false);
        sp_icon.SpriteName = "common_might_dummyitem_" + Utils.IntToString(id);
    }
}
