namespace LocalServer.Requests;

/// <summary>
/// Makes a public static method (<see cref="Request"/> request) that returns an object do the slow part of an action before its turn
/// begins, so that nobody else waits for it. What it changes is forgotten, and others may act before the turn comes: the action
/// gets the object by <see cref="Request.Ahead{T}"/> and looks whether it still holds.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class AheadOfAttribute(string action) : Attribute
{
    public string Action { get; } = action;
}
