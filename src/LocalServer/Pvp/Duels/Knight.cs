using System.Globalization;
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

    /// <summary>What a gold knight's victory counts in the season's ranking. Their stakes allow them fewer duels than others.</summary>
    private const int ForGoldVictory = 5;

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
    public static void AddTexts(TextBook texts)
    {
        texts.Fill("duel.help.1", ForVictory, SilverHonour, GoldHonour);
        texts.Fill("duel.reward.honorrule", ForVictory, ForGoldVictory);
    }

    /// <summary>To change.</summary>
    public static Knight Of(Turn turn, int uid) => turn.Record(uid, () => Begin(turn, uid));

    /// <summary>To read only; cheap enough for a whole realm.</summary>
    public static Knight Look(Turn turn, int uid) => turn.Find<Knight>(uid) ?? Begin(turn, uid);

    /// <summary>Returns what the duel counts in the season's ranking, which is nothing for a defeat.</summary>
    /// <param name="uid">Whose record it is.</param>
    public int CountDuel(int uid, bool hasWon)
    {
        int worth = Level == KnightLevel.Gold ? ForGoldVictory : ForVictory;
        Honour = KeepWithin(uid, Honour + (hasWon ? ForVictory : ForDefeat));
        (Wins, Losses) = hasWon ? (Wins + 1, Losses) : (Wins, Losses + 1);
        return hasWon ? worth : 0;
    }

    /// <summary>Brings back the inhabitants whom an earlier version has let out of their levels.</summary>
    [MendsRealm("Knight.Honour")]
    public static void CallBack(Turn turn)
    {
        foreach (int uid in turn.Ids<Knight>().Select(id => int.Parse(id, CultureInfo.InvariantCulture)).Where(uid => !Player.IsReal(uid)))
        {
            var knight = turn.Find<Knight>(uid)!;
            knight.Honour = KeepWithin(uid, knight.Honour);
        }
    }

    private static int KeepWithin(int uid, int honour)
    {
        var (least, most) = Player.IsReal(uid) ? (0, MostHonour) : HomeOf(uid) switch
        {
            KnightLevel.Gold => (GoldHonour, MostHonour),
            KnightLevel.Silver => (SilverHonour, GoldHonour - 1),
            _ => (0, SilverHonour - 1),
        };
        return Math.Clamp(honour, least, most);
    }

    /// <summary>
    /// The level that an inhabitant never leaves. They are spread evenly over the levels, whatever their strength, so that
    /// everybody finds a match at each.
    /// </summary>
    private static KnightLevel HomeOf(int uid) => (KnightLevel)(uid % 3);

    private static Knight Begin(Turn turn, int uid)
    {
        if (Player.IsReal(uid))
            return new Knight();

        var luck = turn.Server.Luck("duel.knight", uid);
        int honour = HomeOf(uid) switch
        {
            KnightLevel.Gold => luck.Next(GoldHonour, 2 * GoldHonour),
            KnightLevel.Silver => luck.Next(SilverHonour, GoldHonour),
            _ => luck.Next(FirstHonour / 2, SilverHonour),
        };
        int losses = luck.Next(12, 40);
        return new Knight { Honour = honour, Losses = losses, Wins = (honour - FirstHonour - losses * ForDefeat) / ForVictory };
    }
}
