namespace LocalServer.Time;

/// <summary>
/// Marks a stored time that may lie ahead, by so many seconds at most. Unmarked ones lie in the past. See <see cref="Storage.StoredTime"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class AheadAttribute(long by = int.MaxValue) : Attribute
{
    /// <summary>In the unit of the time itself, which may be a day or an edition.</summary>
    public long By { get; } = by;

    /// <summary>The number is an edition of this calendar line.</summary>
    public string? Line { get; init; }
}
