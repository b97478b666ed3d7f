namespace LocalServer.Siege.Castles;

/// <summary>A castle's wall, gate or troops.</summary>
public sealed class Defence
{
    /// <summary>As the wire numbers them.</summary>
    public const int Wall = 1, Gate = 2, Troops = 3, Garrison = 5;

    public const int HighestLevel = 5;
    public const int MendSeconds = 5 * Calendar.Minute;

    public int Level { get; set; } = 1;

    /// <summary>The times that it was built on at this level.</summary>
    public int Progress { get; set; }

    public int Damage { get; set; }

    public static int FullHealthAt(int level) => 800 + 200 * level;

    /// <summary>The strength of those who fight for it, in per cent.</summary>
    public static int AttackAt(int level) => 95 + 5 * level;

    /// <summary>What troops of this level give back to wall and gate each time.</summary>
    public static int MendingAt(int level) => 30 * level;

    public int Health() => FullHealthAt(Level) - Damage;

    public void Hit(int damage) => Damage = Math.Clamp(Damage + damage, 0, FullHealthAt(Level));

    /// <summary>Gold, wood and stone for building once: walls take stone, gates wood, troops both.</summary>
    public Goods[] Price(int type) =>
    [
        Goods.Gold(1000 * Level),
        Goods.Of(PlayerValue.Wood, Level * type switch { Wall => 0, Gate => 20, _ => 10 }),
        Goods.Of(PlayerValue.Stone, Level * type switch { Wall => 20, Gate => 0, _ => 10 }),
    ];

    public void Build()
    {
        Refusal.Unless(Level < HighestLevel, SiegeError.HighestLevel);
        if (++Progress > Level)
            (Level, Progress) = (Level + 1, 0);
    }

    /// <param name="mendedIn">Seconds; 0 when nobody mends it.</param>
    public JsonObject ToJson(int type, long mendedIn)
    {
        int next = Math.Min(Level + 1, HighestLevel);
        var price = Price(type);
        return new JsonObject
        {
            ["curHP"] = Health(), ["curLevel"] = Level, ["isMaxLevel"] = Level == HighestLevel,
            // The bar of the highest level is full.
            ["curProgressValue"] = Level == HighestLevel ? Level + 1 : Progress, ["maxProgressValue"] = Level + 1,
            ["curLevelHp"] = FullHealthAt(Level), ["nextLevelHp"] = FullHealthAt(next),
            ["curLevelAttack"] = AttackAt(Level), ["nextLevelAttack"] = AttackAt(next),
            ["costGold"] = price[0].Count, ["costWood"] = price[1].Count, ["costStone"] = price[2].Count,
            ["curLevelHPRecover"] = MendingAt(Level), ["nextLevelHPRecover"] = MendingAt(next),
            ["curLevelHPRecoverSecs"] = MendSeconds, ["nextLevelHPRecoverSecs"] = MendSeconds,
            ["HPRecoverLeftSecs"] = mendedIn,
        };
    }
}
