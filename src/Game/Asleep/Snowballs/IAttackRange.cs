namespace Game.Asleep.Snowballs;

public interface IAttackRange
{
    int[] GetAttackRange(int target, int level);
}
