namespace Engine.Tweens;

/// <summary>Calls a method by its name at a time of the clip.</summary>
public sealed class ClipEvent
{
    /// <summary>Seconds from the clip's start; none for its end, whichever way it is played.</summary>
    public float? At;

    public string Method = "";
    public string? Argument;
}
