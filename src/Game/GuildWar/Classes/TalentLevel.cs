namespace Game.GuildWar.Classes;

/// <summary>What it takes to raise a talent to one level, and what the talent does there.</summary>
public sealed class TalentLevel
{
    public int id;
    public int level;

    /// <summary>In seconds, before reductions.</summary>
    public int timeRequire;

    /// <summary>The class level needed.</summary>
    public int levelRequire;

    /// <summary>Before reductions.</summary>
    public int classCoinCost;

    public string? picId;

    /// <summary>The talent's effect, in per cent.</summary>
    public int num1;
}
