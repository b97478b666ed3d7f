namespace LocalServer.Guild;

/// <summary>Who may join a guild; the numbers are those of the wire.</summary>
public enum JoinRule
{
    Anyone = 1,

    /// <summary>Whoever asks and is accepted.</summary>
    Confirm = 2,
    Invite = 3,
}
