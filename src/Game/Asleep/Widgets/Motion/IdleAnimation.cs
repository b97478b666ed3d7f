namespace Game.Asleep.Widgets.Motion;

/// <summary>Plays the clip beside it now and then.</summary>
public sealed class IdleAnimation : Component
{
    public float intervalTime = 5;

    public void PlayIdleAnimation() => Get<ClipPlayer>()?.Play();

    protected override void Enabled() => CallLater(PlayIdleAnimation, 1, intervalTime);

    protected override void Disabled() => CancelCalls();
}
