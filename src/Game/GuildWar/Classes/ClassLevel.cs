namespace Game.GuildWar.Classes;

public sealed class ClassLevel
{
    public int level;

    /// <summary>Experience that fills the class's bar.</summary>
    public int classExp;

    public int lpBonus;
}
