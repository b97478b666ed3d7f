namespace Game.Home.Flags;

/// <summary>Lets the player choose a flag.</summary>
public sealed class FlagVO
{
    public FlagType type;

    /// <summary>The flag so far.</summary>
    public int id;
}
