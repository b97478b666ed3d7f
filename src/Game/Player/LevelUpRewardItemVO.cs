namespace Game.Player;

public class LevelUpRewardItemVO
{
}
