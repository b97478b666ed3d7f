namespace Game.Asleep.Widgets.Motion;

/// <summary>A blast and a cut at once, for views that want a blow outside a battle.</summary>
public sealed class AniAttack : Component
{
    public EffectObject? ani_bomb;
    public EffectObject? ani_knife;

    public void Play()
    {
        ani_bomb?.Play();
        ani_knife?.Play();
    }
}
