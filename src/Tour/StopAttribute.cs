using LocalServer.Players;

namespace Tour;

/// <summary>
/// Makes a static method that takes a <see cref="Visit"/> a stop of the tour. It leads from the home screen to what is worth seeing.
/// </summary>
/// <param name="name">Dotted, the feature first: "catalog.groups".</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class StopAttribute(string name) : Attribute
{
    public string Name => name;

    public StartingState Player { get; set; } = StartingState.Rich;

    /// <summary>The moment of the realm to which the server is brought first.</summary>
    public string? Moment { get; set; }

    /// <summary>False where there is no way home: before the player has one, or in the middle of a lesson.</summary>
    public bool GoesHome { get; set; } = true;
}
