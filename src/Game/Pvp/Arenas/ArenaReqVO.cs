namespace Game.Pvp.Arenas;

/// <summary>What an arena or an event demands of those who enter.</summary>
public sealed class ArenaReqVO
{
    public int min;
    public int max;

    /// <summary>The player doesn't meet the demand.</summary>
    public bool locked;

    /// <summary>What it is about, such as "Level" or "Clan".</summary>
    public string? type;

    public List<string>? parameters;

    /// <summary>The demand in words; null for one that isn't shown.</summary>
    public string? GetText()
    {
        var values = parameters ?? [];
        return type switch
        {
            "Clan" when values.Count > 0 => Range("ga.restriction.card." + values[0]),
            "Gender" when values.Count > 0 => Range("ga.restriction.gender." + values[0]),
            "Level" => Range("Arena.req.level"),
            "Cost" => Range("Arena.req.cost"),
            "Star" => Range("Arena.req.star"),
            "CardRarity" => Range(min == max ? "Arena.req.rarity" : "Arena.req.rarityrange"),
            "Deck" => DataStr.getString("arena.req.deckstrength", string.Join(',', values)),
            "CustomBossAllowed" => DataStr.getString("arena.req.cards", NamesOf(values)),
            "CustomBossNotAllowed" => DataStr.getString("arena.req.exclude.card", NamesOf(values)),
            _ => null,
        };

        string Range(string key) => DataStr.getString(key, min, max);
    }

    private static string NamesOf(IEnumerable<string> cards) => string.Join(',', cards.Select(Names.OfCard));
}
