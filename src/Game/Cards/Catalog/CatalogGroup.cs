namespace Game.Cards.Catalog;

/// <summary>A group of cards in the catalog.</summary>
public sealed class CatalogGroup
{
    public int groupId;

    /// <summary>The base ids of its cards.</summary>
    public List<string>? groups;

    /// <summary>1 once the player has had all of them.</summary>
    public int collect;

    /// <summary>1 once the reward for it has been claimed.</summary>
    public int reward;

    public string? groupName;
}
