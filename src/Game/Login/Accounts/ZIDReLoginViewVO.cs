namespace Game.Login.Accounts;

public sealed class ZIDReLoginViewVO
{
    /// <summary>The built-in text that explains why to log in again.</summary>
    public string? contentKey;

    public bool canRetrievePwd;
}
