namespace Game.Asleep.Widgets.Motion;

/// <summary>Fades other widgets along with its own object.</summary>
public sealed class UniformTweenAlpha : TweenAlpha
{
    public Widget[] targets = [];

    protected override void Apply(float factor, bool finished)
    {
        base.Apply(factor, finished);
        foreach (var target in targets)
            target.Alpha = Mix(factor);
    }
}
