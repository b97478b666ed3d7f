namespace Game.MiniGames.SnowballFight;

public abstract class BaseAttackRange : IAttackRange
{
    public abstract int[] GetAttackRange(int target, int level);
}
