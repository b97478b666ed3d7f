namespace Engine.Tweens;

/// <summary>Drives one public field or property by a curve.</summary>
public sealed class ClipTrack
{
    /// <summary>The object by the names from the player's object down; empty for itself.</summary>
    public string Path = "";

    /// <summary>"Alpha", "LocalPosition.Y", "LocalScale.XY", "Active"; a component's name may stand before it.</summary>
    public string Field = "";

    public Curve Keys = new();
}
