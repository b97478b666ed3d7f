namespace Game.Quests.SecretAreas;

/// <summary>A guard or a treasure on the path.</summary>
public sealed class SecretAreaMapObjectVO
{
    public int pos;
    public SecretAreaMapObjectType type;

    /// <summary>A card's picture for a guard, an item for a treasure.</summary>
    public int imgID;

    public int rivalUid;
    public int rivalArena;

    /// <summary>Counts by item id.</summary>
    public Dictionary<string, int>? drop;
}
