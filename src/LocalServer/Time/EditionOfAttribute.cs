namespace LocalServer.Time;

/// <summary>
/// Marks the stored number of the edition to which some state belongs. One that is <see cref="GameServer.LatestStart">too late</see> was
/// reached while the machine's clock ran ahead: it counts as over, so the state begins anew, and hasn't been when the edition really comes.
/// </summary>
/// <param name="line">The calendar's.</param>
[AttributeUsage(AttributeTargets.Property)]
public sealed class EditionOfAttribute(string line) : Attribute
{
    public string Line { get; } = line;
}
