namespace Game.Guild;

/// <summary>An item that a raid boss needs, or that the guild holds.</summary>
public sealed class GuildScroll
{
    public string? itemId;
    public int itemCount;

    /// <summary>For a need, how many the guild holds.</summary>
    public int itemExist;
}
