namespace Game.Asleep.Widgets.Motion;

/// <summary>Passes the end of an animation clip on to another object.</summary>
public sealed class AnimationEventHandler : Component
{
    public ViewObject? eventReceiver;

    public event Action? OnAnimationEndEvent;

    /// <summary>Called by the clip.</summary>
    public void OnAnimationEnd()
    {
        if (eventReceiver.IsAlive() && eventReceiver != Object)
        {
            if (eventReceiver.Get<IEventHandler>() is { } handler)
                handler.EventHandler();
            else
                eventReceiver.Send(nameof(OnAnimationEnd), required: true);
        }

        OnAnimationEndEvent?.Invoke();
    }
}
