namespace LocalServer.Requests;

/// <summary>
/// Makes a public static method (<see cref="Player"/> player, JsonObject record) add its subsystem's members to a record
/// that many subsystems share, so that they need not meet in one method. <see cref="SharedRecord"/> names the records.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddsToAttribute(string record) : Attribute
{
    public string Record { get; } = record;
}
