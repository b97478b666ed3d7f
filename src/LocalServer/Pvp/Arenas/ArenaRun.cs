namespace LocalServer.Pvp.Arenas;

/// <summary>What a player has done in one edition of an arena. Their might is on its board.</summary>
public sealed class ArenaRun
{
    public const int RefreshSeconds = 5 * Calendar.Minute;
    public const int RefreshGems = 5;

    public static IReadOnlyList<Difficulty> Difficulties { get; } = [Difficulty.Easy, Difficulty.Normal, Difficulty.Hard];

    public int Wins { get; set; }

    public int Losses { get; set; }

    public int Streak { get; set; }

    /// <summary>The might up to which tiers have been paid.</summary>
    public int PaidUpTo { get; set; }

    public List<Rival> Rivals { get; set; } = [];

    /// <summary>When the rivals were drawn.</summary>
    public long Drawn { get; set; }

    /// <summary>The day of the last battle, and the battles of that day.</summary>
    public long Day { get; set; }

    public int BattlesOfDay { get; set; }

    public int BattlesOn(long day) => day == Day ? BattlesOfDay : 0;

    public int UntilFreeRefresh(long now) => (int)Math.Max(0, Drawn + RefreshSeconds - now);

    /// <summary>What the next battle costs; null while it is free.</summary>
    public Goods? PriceOn(long day, ArenaRules rules) => BattlesOn(day) < rules.FreeBattles ? null : rules.Price;

    public sealed class Rival
    {
        public int Uid { get; set; }

        /// <summary>The <see cref="Difficulty"/>, as the wire has it.</summary>
        public int Grade { get; set; }

        /// <summary>Whether the player won; null before the battle.</summary>
        public bool? Won { get; set; }

        /// <summary>The might for a victory.</summary>
        public int Worth() => (Difficulty)Grade switch { Difficulty.Easy => 20, Difficulty.Normal => 30, _ => 45 };
    }
}
