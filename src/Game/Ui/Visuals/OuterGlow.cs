namespace Game.Ui.Visuals;

/// <summary>A glow that swells up, flashes as a frame and fades, with sparks.</summary>
public sealed class OuterGlow : Component
{
    private const float Beat = 0.5f;

    public Sprite spr_lightArea = null!;
    public Sprite spr_lightFrames = null!;
    public Particles? _particleSystem;

    private Vector3 _origiScale;
    private Tween? playing;

    public void Play()
    {
        playing?.Stop();
        ResetToBegin();
        spr_lightFrames.LocalScale = _origiScale;
        playing = TweenHelper.Sequence()
            .Then(Tween.Fade(spr_lightArea.Object, 1, Beat).Ease(Ease.Linear))
            .Then(Tween.Fade(spr_lightFrames.Object, 1, Beat))
            .With(Tween.Fade(spr_lightArea.Object, 0, Beat))
            .Then(Tween.Fade(spr_lightFrames.Object, 0, Beat))
            .With(Tween.Scale(spr_lightFrames.Object, _origiScale * 1.1f, Beat));
        CancelCall(ShowParticles);
        CallLater(ShowParticles, Beat);
    }

    public void ResetToBegin()
    {
        spr_lightArea.Alpha = 0;
        spr_lightFrames.Alpha = 0;
        _particleSystem.OrNone()?.SetActive(false);
    }

    protected override void Created() => _origiScale = spr_lightFrames.LocalScale;

    protected override void FirstShown() => ResetToBegin();

    private void ShowParticles() => _particleSystem.OrNone()?.SetActive(true);
}
