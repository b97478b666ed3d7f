namespace Engine.Tweens;

/// <summary>Drives a public field or property by a curve.</summary>
public sealed class ClipTrack
{
    /// <summary>The object by the names from the player's object down; empty for itself.</summary>
    public string Path = "";

    /// <summary>
    /// A member of the object or of one of its components, if need be with the parts of it that are meant and the
    /// component's class: "Active", "mAlpha", "LocalPosition.Y", "LocalScale.XY", "Label.Color.A".
    /// </summary>
    public string Field = "";

    /// <summary>Switches change only at the keys; anything but 0 is on.</summary>
    public Curve Keys = new();
}
