using LocalServer.Inventory;
using LocalServer.World;

namespace LocalServer.Pvp.Arenas;

/// <summary>A player's runs in the arenas, and what all arenas share: the might pool and the ember.</summary>
public sealed class ArenaCareer
{
    public const int PoolSize = 200;
    public const int EmberItem = 9;

    private const int SecondsPerMight = 6 * Calendar.Minute;
    private const int PercentPerWin = 10, MostPercent = 50;

    /// <summary>By the arena's id.</summary>
    public Dictionary<int, ArenaRun> Runs { get; set; } = [];

    /// <summary>The second at which the might pool is full again.</summary>
    public long PoolFull { get; set; }

    /// <summary>Until this second a streak brings a bonus.</summary>
    public long EmberEnd { get; set; }

    [ItemUse("Streak")]
    public static Goods[] LightEmber(Player player, ItemData item, int count)
    {
        var career = player.Section<ArenaCareer>();
        career.EmberEnd = Math.Max(career.EmberEnd, player.Now) + (long)count * Calendar.Day;
        return [];
    }

    /// <summary>Inhabitants win while nobody watches, so their streak follows from their strength, as their victories do.</summary>
    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info) => info["longestStreak"] = Roster.Of(player.Turn).Find(player.Uid) is { } inhabitant
        ? 2 + (int)(10 * inhabitant.Standing)
        : player.Tally(Deed.ArenaStreakReached);

    [OnLeaving]
    public static void Forget(Player player) => player.Section<ArenaCareer>().Runs.Clear();

    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill("arena.help.2", PercentPerWin, MostPercent);

    public int Pool(long now) => PoolSize - (int)((Math.Max(0, PoolFull - now) + SecondsPerMight - 1) / SecondsPerMight);

    /// <summary>Takes this much from the pool, or what there is.</summary>
    public int Draw(int wanted, long now)
    {
        int drawn = Math.Min(wanted, Pool(now));
        PoolFull = Math.Max(PoolFull, now) + (long)drawn * SecondsPerMight;
        return drawn;
    }

    public int EmberLeft(long now) => (int)Math.Clamp(EmberEnd - now, 0, int.MaxValue);

    /// <summary>In per cent, for the victory that follows this many in a row.</summary>
    public int StreakBonus(int streak, long now) => EmberLeft(now) > 0 ? Math.Min((streak + 1) * PercentPerWin, MostPercent) : 0;
}
