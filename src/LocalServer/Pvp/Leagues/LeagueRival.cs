using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.Pvp.Arenas;

namespace LocalServer.Pvp.Leagues;

/// <summary>Somebody whom a player may fight next.</summary>
public sealed record LeagueRival(int Uid, Difficulty Difficulty)
{
    public const int NoRank = -1;

    private const int Shortlist = 8, Choice = 3;

    public static IReadOnlyList<Difficulty> Difficulties { get; } = [Difficulty.Easy, Difficulty.Normal, Difficulty.Hard];

    /// <summary>The points that a victory in a league brings. They decide between equal numbers of victories.</summary>
    public int Worth => (int)Difficulty;

    /// <summary>One of each difficulty, each drawn from the few who come closest.</summary>
    /// <param name="attackers">What the player fights with.</param>
    /// <param name="growth">How much stronger than it the rivals are.</param>
    /// <param name="defenders">What somebody fields against it.</param>
    /// <param name="strengthOf">About as strong as their defenders' cards, if that isn't the face's strength.</param>
    public static List<LeagueRival> Deal(
        Player player, IReadOnlyList<Party> attackers, double growth, Func<Face, bool> takesPart,
        Func<Player, IReadOnlyList<Party>> defenders, Func<Face, int>? strengthOf = null)
    {
        int cards = (int)(Rivals.InGear(player, attackers.Sum(party => party.Strength), attackers[0]) * growth);
        int own = (int)(StrengthOf(player, attackers) * growth);
        var dealt = new List<Face>();
        foreach (var difficulty in Difficulties)
        {
            var near = Rivals.Near(
                player, Rivals.StrengthFor(cards, difficulty), Shortlist,
                face => !dealt.Exists(other => other.Uid == face.Uid || face.IsDoubleOf(other)) && takesPart(face), strengthOf);
            var sorted = Rivals.Sort(player.Turn, near, Rivals.StrengthFor(own, difficulty), face => Fielded(face.Uid)).ToList();
            // What they field here may have another leader than their usual party.
            var unlike = sorted.FindAll(face => !dealt.Exists(other => LeaderOf(other) == LeaderOf(face)));
            var closest = (unlike.Count > 0 ? unlike : sorted).Take(Choice).ToList();
            if (closest.Count > 0)
                dealt.Add(closest[player.Random.Next(closest.Count)]);
        }

        return FromEasyToHard(dealt.Select(face => face.Uid), Fielded);

        int? LeaderOf(Face face) => defenders(player.Turn.Other(face.Uid))[0].Leader?.Data.BaseId;

        int Fielded(int uid)
        {
            var rival = player.Turn.Other(uid);
            return StrengthOf(rival, defenders(rival));
        }

        static int StrengthOf(Player owner, IReadOnlyList<Party> parties) => parties.Sum(party => Side.Of(owner, party).Strength);
    }

    /// <summary>
    /// The weakest is the easy one. Where a league has nobody as weak or strong as the player needs, all three are alike, and
    /// the order in which they were drawn says nothing.
    /// </summary>
    public static List<LeagueRival> FromEasyToHard(IEnumerable<int> uids, Func<int, int> strengthOf) =>
        [.. uids.OrderBy(strengthOf).Zip(Difficulties, (uid, difficulty) => new LeagueRival(uid, difficulty))];

    /// <summary>The one whom a request names, if they are on offer.</summary>
    public static LeagueRival Named(Request request, List<LeagueRival> offered)
    {
        int uid = request.Int("rival");
        return offered.Find(rival =>
            rival.Uid == uid) is { } named && Faces.Find(request, uid) != null ? named : throw new Refusal(LeagueError.RivalGone);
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
            ["difficulty"] = (int)Difficulty,
            ["rank"] = rank,
            ["deckRank"] = parties[0].Rank,
        };
        if (parties.Count > 1)
            record["defDeckRanks"] = Wire.List(parties.Select(party => party.Rank));
        return ArenaPrice.AddTo(record, price);
    }
}
