namespace Engine.Views;

/// <summary>
/// A text field that names a method. In a view file the field is written "Method" or "Method(argument)"; the nearest
/// component above that has the method goes to the field <paramref name="receiver"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class CallsAttribute(string? receiver = null) : Attribute
{
    /// <summary>The field or property that takes the view object or component whose method it is.</summary>
    public string? Receiver { get; } = receiver;

    /// <summary>The field that takes the argument, when there can be one.</summary>
    public string? Argument { get; init; }
}
