namespace LocalServer.Players;

/// <summary>Whether the player may play at all.</summary>
public sealed class Standing
{
    public bool Banned { get; set; }

    /// <summary>The second at which a suspension ends.</summary>
    public long SuspendedUntil { get; set; }

    [StartsWith(StartingState.Banned)]
    public static void Ban(Player player) => player.Section<Standing>().Banned = true;

    [StartsWith(StartingState.Suspended)]
    public static void Suspend(Player player) => player.Section<Standing>().SuspendedUntil = player.Now + Calendar.Hour;

    internal bool IsShutOut(long now) => Banned || SuspendedUntil > now;

    internal void Check(long now)
    {
        Refusal.Unless(!Banned, ErrorCode.Banned);
        if (SuspendedUntil > now)
            throw new Refusal(ErrorCode.Suspended) { Extra = new JsonObject { ["banDownCount"] = SuspendedUntil - now } };
    }
}
