using LocalServer.Decks;

namespace LocalServer.Pvp.Leagues;

/// <summary>A player's season in one league.</summary>
public sealed class LeagueEntry
{
    public const int BattlesADay = 10;
    public const int GemsForBattles = 30;
    public const int GemsForRest = 5;

    private const int RestAfterDefeat = 2 * Calendar.Minute;

    public long Edition { get; set; }

    /// <summary>As it was at the enrolment. The wheel war has its groups instead.</summary>
    public Party? Party { get; set; }

    public List<LeagueRival> Rivals { get; set; } = [];
    public int Streak { get; set; }
    public long Day { get; set; }
    public int BattlesOfDay { get; set; }
    public long RestsUntil { get; set; }

    public int BattlesLeft(long today) => Day == today ? BattlesADay - BattlesOfDay : BattlesADay;

    public int RestLeft(long now) => (int)Math.Max(0, RestsUntil - now);

    public void Count(Turn turn, bool hasWon)
    {
        (BattlesOfDay, Day) = (BattlesADay - BattlesLeft(turn.Today) + 1, turn.Today);
        Streak = hasWon ? Streak + 1 : 0;

        // The screen has one button for both, so a rest never coincides with having no battles left.
        if (!hasWon && BattlesOfDay < BattlesADay)
            RestsUntil = turn.Now + RestAfterDefeat;
    }

    /// <summary>Ends the rest, or else buys the day's battles anew.</summary>
    public void Restore(Player player)
    {
        if (RestLeft(player.Now) > 0)
        {
            player.Pay(Goods.Gems(GemsForRest));
            RestsUntil = 0;
            return;
        }

        Refusal.Unless(BattlesLeft(player.Turn.Today) == 0, LeagueError.NothingToRestore);
        player.Pay(Goods.Gems(GemsForBattles));
        BattlesOfDay = 0;
    }
}
