namespace Engine.Tweens;

/// <summary>A short animation as data: values over time and calls at times. One clip may serve many players.</summary>
public sealed class Clip
{
    public string Name = "";

    /// <summary>In seconds; 0 lasts until the last key or event.</summary>
    public float Length;

    public bool Loops;

    /// <summary>The clip that follows at the end.</summary>
    public string Next = "";

    /// <summary>
    /// A <see cref="StateAnimator"/> goes over to this clip when the flag of this name is set, or with "!" before it when
    /// it is cleared.
    /// </summary>
    public string When = "";

    public List<ClipTrack> Tracks = [];
    public List<ClipEvent> Events = [];

    internal float FindLength()
    {
        float length = Length;
        if (length > 0)
            return length;
        foreach (var track in Tracks)
            length = Math.Max(length, track.Keys.Length);
        foreach (var call in Events)
            length = Math.Max(length, call.At ?? 0);
        return length;
    }
}
