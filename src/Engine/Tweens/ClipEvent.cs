namespace Engine.Tweens;

/// <summary>Calls a method on the player's object or the nearest one above that has it.</summary>
public sealed class ClipEvent
{
    /// <summary>
    /// Seconds from the start, for clips that play forward. Without it the call comes at the end, whichever way the clip
    /// is played; in loops at the end of each run.
    /// </summary>
    public float? At;

    [Calls(Argument = nameof(Argument))] public string Method = "";

    /// <summary>A text or number for the method, or none.</summary>
    public string? Argument;
}
