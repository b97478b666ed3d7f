namespace Game.MiniGames.SnowballFight;

public interface IAttackRange
{
    int[] GetAttackRange(int target, int level);
}
