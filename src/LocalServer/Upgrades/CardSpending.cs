using LocalServer.Decks;

namespace LocalServer.Upgrades;

/// <summary>The one way in which cards leave a collection.</summary>
public static class CardSpending
{
    /// <summary>
    /// Takes the cards out, and returns them in the order named. It refuses an empty list, and a card that is foreign,
    /// locked, in a party, named twice, or the one for which the others are spent.
    /// </summary>
    public static OwnedCard[] Spend(this Player player, IReadOnlyCollection<int> gids, OwnedCard? target = null)
    {
        HashSet<int> distinct = [.. gids];
        Refusal.Unless(gids.Count > 0 && distinct.Count == gids.Count, ErrorCode.Malformed);
        Refusal.Unless(target == null || !distinct.Contains(target.Gid), ErrorCode.Malformed);

        var collection = player.Section<CardCollection>();
        OwnedCard[] cards = [.. gids.Select(gid => collection[gid])];
        Refusal.Unless(!cards.Any(card => card.IsLockedAt(player.Now)), UpgradeError.CardLocked);
        Parties.RefuseIfInUse(player, distinct);
        collection.Cards.RemoveAll(card => distinct.Contains(card.Gid));
        return cards;
    }

    /// <summary>The player's card that a parameter names by its gid.</summary>
    public static OwnedCard Card(this Request request, string parameter) => request.Player.Section<CardCollection>()[request.Int(parameter)];

    /// <summary>The card as its owner sees it.</summary>
    public static JsonObject Describe(this Player player, OwnedCard card) => CardCollection.Describe(player, [card]).Single();
}
