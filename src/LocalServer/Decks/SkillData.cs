namespace LocalServer.Decks;

/// <summary>A card's skill, a combo of cards, or a buff that a whole party earns.</summary>
/// <param name="Amount">In per cent; of the attack, of the health or of what is changed.</param>
/// <param name="Chance">Per cent in each turn, or on each occasion for a passive skill; 0 for combos and buffs, which always work.</param>
/// <param name="Rounds">Turns of its bearer that the effect lasts, or 0.</param>
public sealed record SkillData(int Id, SkillEffect Effect, int Amount, int Chance, int Rounds)
{
    /// <summary>Base ids of the cards that form the combo; empty for anything else.</summary>
    public IReadOnlyList<int> Cards { get; init; } = [];

    /// <summary>How many of its cards form the combo, no more and no fewer; 0 for all of them.</summary>
    public int NeededCards { get; init; }

    /// <summary>What a party must reach for this buff; nothing for anything else.</summary>
    public PartyGoal? Goal { get; init; }

    internal string Glyph { get; init; } = "";

    internal int Hue { get; init; }
}
