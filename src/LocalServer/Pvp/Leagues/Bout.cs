using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Pvp.Leagues;

/// <summary>The two sides of a league battle: a party each, or three that follow one another.</summary>
public sealed record Bout(IReadOnlyList<Side> Own, IReadOnlyList<Side> Other)
{
    /// <summary>Those of the player's side are fully trained, and none of their own.</summary>
    public bool HasBorrowedCards { get; init; }

    private bool IsSeries => Own.Count > 1;

    public static Bout Between(Player player, IEnumerable<Party> own, Player rival, IEnumerable<Party> other) =>
        new([.. own.Select(party => Side.Of(player, party))], [.. other.Select(party => Side.Of(rival, party))]);

    /// <summary>Fills the versus screen, on which the league's party stands in place of the player's choice.</summary>
    public void Describe(Request request, JsonObject reply)
    {
        var own = Own[0].ToJson();
        (own["deckId"], own["name"]) = (Parties.CurrentDeck, "");
        reply["newSelf"] = new JsonArray(own);
        reply["selfName"] = Own[0].Name;
        reply["rival"] = Other[0].ToJson();
        reply["rivalName"] = Other[0].Name;
        Side.AddGear(reply, Own[0], Other[0]);
        reply["arenaId"] = request.Text("arenaId");
        reply["isTournament"] = 1;
        reply["roundsAtk"] = IsSeries ? 1 : 0;
        reply["disableEdit"] = 1;
    }

    /// <returns>Whether the player has won.</returns>
    public bool Fight(Request request, JsonObject reply)
    {
        var player = request.Player;
        var series = Resolver.Series(Own, Other, Rules.Usual, request.Random.Next());
        if (IsSeries)
            reply["battles"] = LastBattle.Keep(player, series);
        else
            reply["battle"] = LastBattle.Keep(player, series[0]);

        bool hasWon = series[^1].Won;
        (reply["rivalName"], reply["winner"]) = (Other[0].Name, hasWon ? "self" : "rival");
        player.Did(Deed.LeagueFought);
        if (hasWon)
            player.Did(Deed.LeagueWon);
        else if (!HasBorrowedCards)
            request.Hint("battle.lost");
        return hasWon;
    }
}
