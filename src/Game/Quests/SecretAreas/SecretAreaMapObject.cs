namespace Game.Quests.SecretAreas;

/// <summary>What stands on a cell: a guard, a treasure, the exit or the player's token.</summary>
public class SecretAreaMapObject : Component
{
    public Card card = null!;
    public ItemIcon misc = null!;

    /// <summary>The exit.</summary>
    public ViewObject sprite = null!;

    public ViewObject giantMark = null!;
    public ViewObject treasureLight = null!;

    [SetByCode] public int mapIndex;

    public SecretAreaMapObjectType type { get; private set; }

    public SecretAreaMapObjectVO? data { get; private set; }

    public void SetContent(SecretAreaMapObjectVO thing)
    {
        (data, mapIndex) = (thing, thing.pos);
        ShowAs(thing.type);
        if (card.Object.Active)
            card.setSmallCardId(thing.imgID, isCardId: false);
        else if (type == SecretAreaMapObjectType.Treasure)
            misc.ShowItem(thing.imgID);
    }

    public void SetPlayerIcon()
    {
        ShowAs(SecretAreaMapObjectType.Player);
        if (PlayerInfoProxy.GetPlayerInfo()?.leaderCard is { } leader)
            card.setSmallCardId(leader.imgID, isCardId: false, leader.isFoil);
    }

    public void PlaceOn(SecretAreaMapCell cell)
    {
        mapIndex = cell.mapIndex;
        LocalPosition = cell.LocalPosition with { Z = LocalPosition.Z };
    }

    // The pools may have dropped the picture while a battle was on screen.
    protected override void Enabled()
    {
        if (data != null)
            SetContent(data);
    }

    private void ShowAs(SecretAreaMapObjectType kind)
    {
        type = kind;
        card.SetActive(kind is SecretAreaMapObjectType.Guard or SecretAreaMapObjectType.GiantGuard or SecretAreaMapObjectType.Player);
        misc.Clear();
        sprite.Active = kind == SecretAreaMapObjectType.Export;
        giantMark.Active = kind == SecretAreaMapObjectType.GiantGuard;
        treasureLight.Active = kind == SecretAreaMapObjectType.Treasure;
    }
}
