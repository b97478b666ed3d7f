namespace Game.Battle.Playback;

/// <summary>The button that steps the speed of battles. It shows an arrow for each step.</summary>
public sealed class Accelerator : Component
{
    private const float ArrowWidth = 35;
    private const float ArrowHeight = 60;

    /// <summary>A tiled sprite.</summary>
    public Sprite arrows = null!;

    protected override void Created() => FightingContext.Instance.OnSpeedChanged += Show;

    protected override void Enabled() => Show(FightingContext.Instance.PvpSpeed);

    protected override void Destroyed() => FightingContext.Instance.OnSpeedChanged -= Show;

    private void OnClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        FightingContext.AddSpeed();
    }

    private void Show(int speed) => arrows.LocalScale = new Vector3(speed * ArrowWidth, ArrowHeight, 1);
}
