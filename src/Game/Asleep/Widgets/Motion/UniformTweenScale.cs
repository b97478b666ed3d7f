namespace Game.Asleep.Widgets.Motion;

/// <summary>Scales other objects along with its own, each from the scale that it had.</summary>
public sealed class UniformTweenScale : TweenScale
{
    public List<ViewObject> Targets = [];

    private readonly List<Vector3> OriginalScale = [];

    public void AddTarget(ViewObject target)
    {
        Targets.Add(target);
        OriginalScale.Add(target.LocalScale);
    }

    protected override void Created()
    {
        foreach (var target in Targets)
            OriginalScale.Add(target.LocalScale);
    }

    protected override void Apply(float factor, bool finished)
    {
        base.Apply(factor, finished);
        for (int i = 0; i < OriginalScale.Count; i++)
            Targets[i].LocalScale = Value * OriginalScale[i];
    }
}
