namespace Engine.Views;

/// <summary>An attribute as it stands in a file.</summary>
internal sealed record ViewAttribute(string Name, string Value, string File, int Line)
{
    /// <summary>The place where the value was written, in which the ids that it names are looked up.</summary>
    public ViewScope? Scope { get; init; }
}
