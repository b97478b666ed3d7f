using LocalServer.Cards;

namespace LocalServer.Bosses;

/// <summary>Who a boss is and what it looks like. How strong it is depends on the mode in which it is met.</summary>
/// <param name="Id">Names its pictures, large and as a card, and its texts: "boss.name.", "boss.desc." and "card.name.".</param>
/// <param name="Name">In English.</param>
public sealed record BossFigure(int Id, Haunt Haunt, string Name, CardLook Look)
{
    public required Clan Clan { get; init; }

    public required IReadOnlyList<int> Skills { get; init; }
}
