using LocalServer.Decks;

namespace LocalServer.Pvp.Leagues;

/// <summary>A player's groups in the wheel war, as they were when they were saved or the player enrolled. They outlast the season.</summary>
public sealed class WheelWarGroups
{
    public const int Groups = 3;
    public const int MostArchives = 5;

    /// <summary>Empty, or three parties. So is the defence.</summary>
    public List<Party> Attack { get; set; } = [];

    public List<Party> Defence { get; set; } = [];

    /// <summary>By their place.</summary>
    public Dictionary<int, List<Party>> Archives { get; set; } = [];

    /// <summary>Deals somebody's cards into three groups of about the same strength.</summary>
    public static List<Party> Divide(Player player)
    {
        var cards = player.Section<CardCollection>().Cards
            .Where(card => !card.Data.IsLesson)
            .OrderByDescending(card => (long)card.Health * card.Attack)
            .DistinctBy(card => card.Data.BaseId)
            .ToList();
        Refusal.Unless(cards.Count >= Groups, LeagueError.TooFewCards);
        return
        [
            .. Enumerable.Range(0, Groups)
                .Select(group => PartyMaker.Best(cards.Where((_, place) => place % Groups == group), Party.Squads, Parties.ManaLimit(player))),
        ];
    }

    /// <summary>
    /// The first groups are dealt, so that a player can enrol without filling seventy-two slots. Later seasons take their cards as they are now.
    /// </summary>
    public void BeginSeason(Player player) =>
        (Attack, Defence) = Attack.Count == 0 ? (Divide(player), Divide(player)) : (Renew(player, Attack), Renew(player, Defence));

    /// <summary>A card that the player has no more stays as it was, and so does a group that would have become too dear.</summary>
    private static List<Party> Renew(Player player, List<Party> side)
    {
        var owned = player.Section<CardCollection>().Cards;
        return side.ConvertAll(group =>
        {
            var renewed = Party.Of(group.Slots.Select(card => owned.Find(own => own.Gid == card?.Gid) ?? card), group.OpenSquads);
            return renewed.Cost <= Parties.ManaLimit(player) ? renewed : group;
        });
    }
}
