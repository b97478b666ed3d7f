namespace Game.Upgrades;

/// <summary>Upgrades of cards, and the catalog of all cards.</summary>
[StartupModel(11)]
public sealed partial class MergeProxy() : Proxy(NAME)
{
    public const string NAME = "MergeProxy";

    /// <summary>The catalog's entries; none before the catalog was opened.</summary>
    public static List<CatalogCard>? cards;

    public static List<CatalogGroup>? groups;

    /// <summary>How many cards there are, and how many the player has had.</summary>
    public int[] GetCatalogNum() => [cards?.Count ?? 0, cards?.Count(card => card.collect == 1) ?? 0];

    public int[] GetCatalogGroupNum() => [groups?.Count ?? 0, groups?.Count(group => group.collect == 1) ?? 0];
}
