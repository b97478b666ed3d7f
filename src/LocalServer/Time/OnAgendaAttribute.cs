namespace LocalServer.Time;

/// <summary>
/// Makes a public static method (<see cref="Turn"/> turn, <see cref="AgendaEntry"/> entry) what happens when an entry of this
/// kind is due. A refusal undoes what it did and drops the entry; after a fault the entry is tried again later.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class OnAgendaAttribute(string kind) : Attribute
{
    public string Kind { get; } = kind;
}
