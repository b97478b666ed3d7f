namespace Engine.Tweens;

/// <summary>A short animation as data: values over time and calls at times.</summary>
public sealed class Clip
{
    public string Name = "";
    public float Length;
    public bool Loops;
    public List<ClipTrack> Tracks = [];
    public List<ClipEvent> Events = [];
}
