namespace LocalServer;

/// <summary>What a sign-in says of newer clients.</summary>
public enum ClientUpgrade
{
    None = 0,

    /// <summary>The client can't go on without it.</summary>
    Forced = 1,
    Offered = 2,
}
