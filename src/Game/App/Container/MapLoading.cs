namespace Game.App.Container;

/// <summary>The animation that hides a map until it is there. The player can't touch the screen meanwhile.</summary>
internal sealed class MapLoading(MainContainer container)
{
    private const float Depth = -520;
    private const float Longest = 5;

    private ViewObject? animation;

    /// <summary>It ends by itself if nobody ends it.</summary>
    public void Begin()
    {
        MainContainer.DisableTouch(true, owner: this);
        if (!animation.IsAlive() && container.AddView("Views/LoadingAnimation") is { } made)
        {
            animation = made;
            animation.LocalPosition = animation.LocalPosition with { Z = Depth };
            animation.Get<Transition>()!.FocusIn();
        }

        container.CallLater(End, Longest);
    }

    public void End()
    {
        container.CancelCall(End);
        if (animation.IsAlive())
        {
            animation.Get<Transition>()!.FocusOut();
            container.CallLater(Clear, 2);
        }

        MainContainer.DisableTouch(false, owner: this);
        MainContainer.DisableTouchForAWhile(1);
    }

    private void Clear()
    {
        if (animation.IsAlive())
            animation.Destroy();
        animation = null;
    }
}
