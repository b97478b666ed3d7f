using LocalServer.Decks;
using LocalServer.Pvp.Arenas;

namespace LocalServer.Pvp.Leagues;

/// <summary>Somebody whom a player may fight next.</summary>
public sealed record LeagueRival(int Uid, Difficulty Difficulty)
{
    public const int NoRank = -1;

    private const int Choice = 3;

    public static IReadOnlyList<Difficulty> Difficulties { get; } = [Difficulty.Easy, Difficulty.Normal, Difficulty.Hard];

    /// <summary>One of each difficulty, each drawn from the few who come closest.</summary>
    public static List<LeagueRival> Deal(Player player, int strength, Func<Face, bool> takesPart, Func<Face, int>? strengthOf = null)
    {
        var dealt = new List<LeagueRival>();
        foreach (var difficulty in Difficulties)
        {
            var near = Rivals.Near(
                player, Rivals.StrengthFor(strength, difficulty), Choice, face => !dealt.Exists(rival => rival.Uid == face.Uid) && takesPart(face), strengthOf);
            if (near.Count > 0)
                dealt.Add(new LeagueRival(near[player.Random.Next(near.Count)].Uid, difficulty));
        }

        return dealt;
    }

    /// <summary>The uid that a request names, if it is on offer.</summary>
    public static int Named(Request request, List<LeagueRival> offered)
    {
        int uid = request.Int("rival");
        Refusal.Unless(offered.Exists(rival => rival.Uid == uid) && Faces.Find(request, uid) != null, LeagueError.RivalGone);
        return uid;
    }

    /// <summary>Null for one who has left the realm.</summary>
    public JsonObject? Describe(Turn turn, int rank, Func<Player, IReadOnlyList<Party>> defenders, Goods? price = null)
    {
        if (Faces.Find(turn, Uid) is not { } face)
            return null;

        var parties = defenders(turn.Other(Uid));
        var record = new JsonObject
        {
            ["uid"] = LeagueRecords.Number(Uid),
            ["serverId"] = turn.Realm,
            ["name"] = face.Name,
            ["leader"] = LeagueRecords.Number(parties[0].Leader!.Id),
            ["isFoil"] = parties[0].Leader!.IsFoil,
            ["difficulty"] = Difficulties.Index().First(known => known.Item == Difficulty).Index + 1,
            ["rank"] = rank,
            ["deckRank"] = parties[0].Rank,
        };
        if (parties.Count > 1)
            record["defDeckRanks"] = Wire.List(parties.Select(party => party.Rank));
        return ArenaPrice.AddTo(record, price);
    }
}
