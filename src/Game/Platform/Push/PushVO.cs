namespace Game.Platform.Push;

/// <summary>A reminder for a player who isn't in the game.</summary>
public sealed class PushVO(string body, DateTimeOffset date, Dictionary<string, object?>? userInfo = null)
{
    /// <summary>Nobody has to be reminded of what happens within this many seconds.</summary>
    public const int MIN_DELAY = 30;

    public PushVO(string body, int deltaTime, Dictionary<string, object?>? userInfo = null)
        : this(body, Clock.Now.AddSeconds(deltaTime), userInfo)
    {
    }

    public string body { get; } = body;

    /// <summary>When the player is reminded.</summary>
    public DateTimeOffset date { get; } = date;

    /// <summary>The seconds from its making until then.</summary>
    public int deltaTime { get; } = (int)(date - Clock.Now).TotalSeconds;

    public Dictionary<string, object?>? userInfo { get; } = userInfo;

    public bool available => deltaTime > MIN_DELAY;
}
