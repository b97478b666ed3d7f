namespace LocalServer.Time;

/// <summary>
/// Makes a public static method (<see cref="Turn"/> turn, <see cref="AgendaEntry"/> entry) what happens when an entry of this
/// kind is due. A refusal undoes what it did and drops the entry; after a fault the entry is tried again later.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class OnAgendaAttribute(string kind) : Attribute
{
    public string Kind { get; } = kind;

    /// <summary>
    /// Its time is a date. Entries without this or a line happen so long after they were planned, also when the machine's clock ran
    /// ahead then and has been put right.
    /// </summary>
    public bool IsByDate { get; init; }

    /// <summary>
    /// Its time hangs on the present edition of this calendar line. If it was planned in a later one, because the machine's clock ran
    /// ahead, it happens as soon as that is put right: stakes would lie there until the false date.
    /// </summary>
    public string? Line { get; init; }
}
