namespace LocalServer.Players;

/// <summary>Whether the player may play at all.</summary>
public sealed class Standing
{
    public bool Banned { get; set; }

    /// <summary>The second at which a suspension ends.</summary>
    public long SuspendedUntil { get; set; }

    internal void Check(long now)
    {
        Refusal.Unless(!Banned, ErrorCode.Banned);
        if (SuspendedUntil > now)
            throw new Refusal(ErrorCode.Suspended) { Extra = new JsonObject { ["banDownCount"] = SuspendedUntil - now } };
    }
}
