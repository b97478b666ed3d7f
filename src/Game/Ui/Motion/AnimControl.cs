namespace Game.Ui.Motion;

/// <summary>Lets an animation clip fade a widget and tell of its end.</summary>
public sealed class AnimControl : Component
{
    /// <summary>By default the widget beside it.</summary>
    public Widget? alphaTarget;

    /// <summary>Driven by the clip.</summary>
    public float mAlpha = 1;

    /// <summary>Whose method <see cref="callWhenFinished"/> hears of the end.</summary>
    public ViewObject? eventReceiver;

    [Calls(nameof(eventReceiver))] public string callWhenFinished = "";

    public event Action<AnimControl>? OnAnimFinished;

    /// <summary>Called by the clip.</summary>
    public void onAnimEnd()
    {
        if (eventReceiver.IsAlive() && callWhenFinished.Length > 0)
            eventReceiver.Send(callWhenFinished, this);
        OnAnimFinished?.Invoke(this);
    }

    protected override void Created() => alphaTarget ??= Get<Widget>();

    protected override void Frame()
    {
        if (alphaTarget.IsAlive())
            alphaTarget.Alpha = mAlpha;
    }
}
