using System.Text.Json.Serialization;
using LocalServer.World;

namespace LocalServer.Pvp.Duels;

/// <summary>How somebody stands in the duels. It is a record of the realm, so that lists open no player.</summary>
public sealed class Knight
{
    private const int FirstHonour = 80, SilverHonour = 100, GoldHonour = 110;

    /// <summary>The client would count a knight with more as bronze.</summary>
    private const int MostHonour = 299;

    private const int ForVictory = 4, ForDefeat = -4;

    public int Honour { get; set; } = FirstHonour;

    public int Wins { get; set; }

    public int Losses { get; set; }

    /// <summary>Something has happened in their duels since they last looked.</summary>
    public bool HasNews { get; set; }

    /// <summary>Their level when they last got the lists of knights.</summary>
    public KnightLevel ListedLevel { get; set; }

    [JsonIgnore]
    public KnightLevel Level => LevelOf(Honour);

    public static KnightLevel LevelOf(int honour) =>
        honour >= GoldHonour ? KnightLevel.Gold : honour >= SilverHonour ? KnightLevel.Silver : KnightLevel.Bronze;

    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill("duel.help.1", ForVictory, SilverHonour, GoldHonour);

    /// <summary>To change.</summary>
    public static Knight Of(Turn turn, int uid) => turn.Record(uid, () => Begin(turn, uid));

    /// <summary>To read only; cheap enough for a whole realm.</summary>
    public static Knight Look(Turn turn, int uid) => turn.Find<Knight>(uid) ?? Begin(turn, uid);

    /// <summary>Returns the honour that the duel has earned, which is none for a defeat.</summary>
    public int CountDuel(bool hasWon)
    {
        Honour = Math.Clamp(Honour + (hasWon ? ForVictory : ForDefeat), 0, MostHonour);
        (Wins, Losses) = hasWon ? (Wins + 1, Losses) : (Wins, Losses + 1);
        return hasWon ? ForVictory : 0;
    }

    // Inhabitants are spread evenly over the levels, whatever their strength, so that everybody finds a match at each.
    private static Knight Begin(Turn turn, int uid)
    {
        if (uid >= Player.FirstUid)
            return new Knight();

        var luck = turn.Server.Luck("duel.knight", uid);
        int honour = (KnightLevel)(uid % 3) switch
        {
            KnightLevel.Gold => luck.Next(GoldHonour, 2 * GoldHonour),
            KnightLevel.Silver => luck.Next(SilverHonour, GoldHonour),
            _ => luck.Next(FirstHonour / 2, SilverHonour),
        };
        int losses = luck.Next(12, 40);
        return new Knight { Honour = honour, Losses = losses, Wins = (honour - FirstHonour - losses * ForDefeat) / ForVictory };
    }
}
