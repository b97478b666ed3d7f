namespace Game.Asleep.Snowballs;

public sealed class LineAttack : BaseAttackRange
{
    public override int[] GetAttackRange(int target, int level) => throw new NotSupportedException("A line has no rule of its own yet.");
}
