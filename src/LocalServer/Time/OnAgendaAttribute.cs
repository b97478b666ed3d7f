namespace LocalServer.Time;

/// <summary>
/// Makes a public static method (<see cref="Turn"/> turn, <see cref="AgendaEntry"/> entry) what happens when an entry of this
/// kind is due. After a refusal or a fault all that it did is undone, and the entry is tried again later, for stakes may hang on it.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class OnAgendaAttribute(string kind) : Attribute
{
    public string Kind { get; } = kind;

    /// <summary>Nobody waits for it, so a refusal is its ordinary end.</summary>
    public bool MayLapse { get; init; }
}
