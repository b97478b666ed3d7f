namespace Game.Social.Chat;

/// <summary>What the game server has signed for the chat.</summary>
public sealed class SIG_DATA
{
    public string? uid;

    /// <summary>The world channel, then the guild's if the player has one.</summary>
    public int[]? ch;

    public string? sig;
}
