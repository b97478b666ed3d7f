namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>Something that comes back one by one while there is room: action points, potions.</summary>
/// <param name="Count">How many there were at <paramref name="Since"/>.</param>
/// <param name="Seconds">For each one.</param>
public sealed record Supply(int Count, int Most, int Seconds, long Since)
{
    public int At(long now) => (int)Math.Min(Most, Count + Math.Max(0, now - Since) / Seconds);

    public int UntilNext(long now) => At(now) == Most ? 0 : (int)(Seconds - Math.Max(0, now - Since) % Seconds);

    public Supply LessOne(long now) =>
        this with { Count = At(now) - 1, Since = At(now) == Most ? now : now + UntilNext(now) - Seconds };
}
