using System.Text.Json.Serialization;

namespace LocalServer.Pvp.Duels;

/// <summary>A challenge, and the match that it becomes. Stakes and bets lie here from being paid until they are given out.</summary>
public sealed class Duel
{
    /// <summary>Bets close this many seconds before the match.</summary>
    public const int BetsClose = Calendar.Minute;

    public enum Stages
    {
        Offered,
        Accepted,
        Fought,
    }

    public int Id { get; set; }

    public required Contender Challenger { get; set; }

    public required Contender Rival { get; set; }

    /// <summary>What each of the two puts in.</summary>
    public Stake Stake { get; set; }

    public Stages Stage { get; set; }

    /// <summary>When the offer lapses, or when the match is or was fought.</summary>
    public long Due { get; set; }

    /// <summary>The uid; 0 until it is fought.</summary>
    public int Winner { get; set; }

    public List<Bet> Bets { get; set; } = [];

    /// <summary>An earlier version has counted what lies in it as spent when it was put in.</summary>
    public bool IsCounted { get; set; }

    [JsonIgnore]
    public bool IsOpen => Stage != Stages.Fought;

    [JsonIgnore]
    public bool IsAmongInhabitants => !Player.IsReal(Challenger.Uid) && !Player.IsReal(Rival.Uid);

    [JsonIgnore]
    public bool IsAmongPlayers => Player.IsReal(Challenger.Uid) && Player.IsReal(Rival.Uid);

    /// <summary>It sets the limits of bets.</summary>
    [JsonIgnore]
    public KnightLevel Level => Knight.LevelOf(Challenger.Honour);

    public bool Involves(int uid) => Challenger.Uid == uid || Rival.Uid == uid;

    public Bet? BetOf(int uid) => Bets.Find(bet => bet.Uid == uid);

    /// <summary>All that is bet on one of the two.</summary>
    public Stake PotOn(int uid) => Bets.Where(bet => bet.On == uid).Aggregate(default(Stake), (sum, bet) => sum + bet.Stake);

    /// <summary>The match as this player's lists show it.</summary>
    public JsonObject AsMatch(Player viewer)
    {
        var match = new JsonObject
        {
            ["matchId"] = Id,
            ["gems"] = Stake.Coins,
            ["gold"] = Stake.Gold,
            ["time"] = SecondsLeft(viewer.Now),
            ["challenger"] = Side(Challenger),
            ["beChallenger"] = Side(Rival),
        };
        if (!IsOpen)
            match["winner"] = Winner == Challenger.Uid ? 1 : 2;
        if (BetOf(viewer.Uid) is { } bet)
            match["mineBatInfo"] =
                new JsonObject { ["matchId"] = Id, ["batPlayerId"] = bet.On, ["batGemCount"] = bet.Stake.Coins, ["batGoldCount"] = bet.Stake.Gold };
        return match;

        JsonObject Side(Contender knight)
        {
            var (record, pot) = (knight.ToJson(), PotOn(knight.Uid));
            (record["gem"], record["gold"]) = (pot.Coins, pot.Gold);
            return record;
        }
    }

    /// <summary>The challenge as one of the two sees it.</summary>
    public JsonObject AsChallenge(Player viewer)
    {
        bool isOwn = Challenger.Uid == viewer.Uid;
        var record = (isOwn ? Rival : Challenger).ToJson();
        (record["gem"], record["gold"]) = (Stake.Coins, Stake.Gold);
        record["challenger"] = isOwn ? -1 : Challenger.Uid;
        record["matchState"] = Stage == Stages.Accepted;
        record["time"] = SecondsLeft(viewer.Now);
        return record;
    }

    private int SecondsLeft(long now) => IsOpen ? (int)Math.Max(1, Due - now) : 0;

    /// <param name="On">The uid of the knight who is to win.</param>
    public sealed record Bet(int Uid, int On, Stake Stake);
}
