namespace Game.Asleep.Widgets.Motion;

/// <summary>Moves other objects along with its own, each from where it stood.</summary>
public sealed class UniformTweenPosition : TweenPosition
{
    public List<ViewObject> Targets = [];

    private readonly List<Vector3> OriginalPos = [];

    public void AddTarget(ViewObject target)
    {
        Targets.Add(target);
        OriginalPos.Add(target.LocalPosition);
    }

    protected override void Created()
    {
        foreach (var target in Targets)
            OriginalPos.Add(target.LocalPosition);
    }

    protected override void Apply(float factor, bool finished)
    {
        base.Apply(factor, finished);
        for (int i = 0; i < OriginalPos.Count; i++)
            Targets[i].LocalPosition = Value + OriginalPos[i];
    }
}
