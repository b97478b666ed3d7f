namespace LocalServer.Social;

/// <summary>Why mail, invitations and avatars refuse.</summary>
public static class SocialError
{
    public const int NoSuchRecipient = 11901;
    public const int ToOneself = 11902;
    public const int Blocked = 11903;
    public const int BlackListFull = 11904;
    public const int UnknownCode = 11911;
    public const int CodeEntered = 11912;
    public const int OwnCode = 11913;
    public const int InvitedByYou = 11914;
    public const int TooFewFriends = 11915;
    public const int CodeUsedUp = 11916;
    public const int AvatarLocked = 11921;
}
