namespace Game.Social.Chat;

/// <summary>The message by which the chat server knows the player.</summary>
public sealed class SignVO
{
    /// <summary>The JSON of a <see cref="SIG_DATA"/> in Base64.</summary>
    public string? data;

    public int type;
}
