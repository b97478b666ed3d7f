namespace Game.Ui.Gallery;

/// <summary>Plays effects again and again.</summary>
public sealed class EffectsSample : Component
{
    private const float Period = 3f;

    public ViewObject[] foiled = [];
    public OuterGlow glow = null!;
    public EXT_Texture burning = null!;

    protected override void FirstShown()
    {
        foreach (var card in foiled)
            FoilCoverEffect.AddFoilCoverEffect(card);
        CallLater(Play, 0.1f, Period);
    }

    private void Play()
    {
        glow.Play();
        DissolveShaderUtil.Dissolve(burning, 2);
    }
}
