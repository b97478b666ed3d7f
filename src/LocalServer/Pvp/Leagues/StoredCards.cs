namespace LocalServer.Pvp.Leagues;

/// <summary>How editors name the cards of a party that the server keeps as copies.</summary>
public static class StoredCards
{
    /// <summary>0 is an empty slot, -1 the first of the stored slots, -2 the second; any other number is a card of the player.</summary>
    public static List<OwnedCard?> Resolve(Player player, int[]? numbers, int count, IReadOnlyList<OwnedCard?> stored)
    {
        Refusal.Unless(numbers?.Length == count, ErrorCode.Malformed);
        return
        [
            .. numbers.Select(number => number switch
            {
                0 => null,
                > 0 => player.Section<CardCollection>()[number].Copy(),
                _ => stored.ElementAtOrDefault(-1 - number) ?? throw new Refusal(ErrorCode.NotThere),
            }),
        ];
    }

    public static bool HasDoubles(IEnumerable<OwnedCard?> cards) =>
        cards.OfType<OwnedCard>().CountBy(card => card.Data.BaseId).Any(kind => kind.Value > 1);
}
