namespace Game.Ui.Motion;

/// <summary>A sprite animation whose frames are named by a function.</summary>
public sealed class AnimationStatus
{
    /// <summary>The number of the last frame.</summary>
    public int TotalFrame;

    public Func<int, string>? SpriteNameGetter;
    public Action? AnimationFinishedHandler;
}
