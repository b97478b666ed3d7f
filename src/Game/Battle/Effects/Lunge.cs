namespace Game.Battle.Effects;

/// <summary>Moves its object towards a target. The attack clips drive how far; the target is another one in each round.</summary>
public class Lunge : Component
{
    /// <summary>The part of the way that a full lunge covers, so that the target can still be seen.</summary>
    public float share = 0.65f;

    /// <summary>By how much a full lunge brings it in front of what it passes.</summary>
    public float nearer = 60;

    private Vector3 way;
    private float reach;

    /// <summary>0 at rest, 1 at the blow, below 0 while winding up.</summary>
    [SetByCode, NotCopied]
    public float Reach
    {
        get => reach;
        set
        {
            reach = value;
            Move(way * value);
        }
    }

    /// <summary>Both are points of the world.</summary>
    public void Aim(Vector3 from, Vector3 target)
    {
        var space = Object.Parent!;
        way = ((space.ToLocalPoint(target) - space.ToLocalPoint(from)) * share) with { Z = -nearer };
    }

    protected virtual void Move(Vector3 way) => LocalPosition = way;
}
