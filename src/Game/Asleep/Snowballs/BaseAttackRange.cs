namespace Game.Asleep.Snowballs;

public abstract class BaseAttackRange : IAttackRange
{
    public abstract int[] GetAttackRange(int target, int level);
}
