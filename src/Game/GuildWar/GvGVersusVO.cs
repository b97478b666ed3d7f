namespace Game.GuildWar;

/// <summary>The classes of the two players of a battle.</summary>
public sealed class GvGVersusVO
{
    public int selfClass;
    public int rivalClass;
}
