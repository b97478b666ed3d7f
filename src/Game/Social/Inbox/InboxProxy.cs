namespace Game.Social.Inbox;

/// <summary>The player's mail.</summary>
[StartupModel(30)]
public partial class InboxProxy() : Proxy(NAME)
{
    public const string NAME = "InboxProxy";

    /// <summary>The newest mail that the client knows.</summary>
    public long maxMailId { get; private set; }
}
