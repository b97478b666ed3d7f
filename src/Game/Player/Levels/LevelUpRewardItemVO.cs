namespace Game.Player.Levels;

public class LevelUpRewardItemVO
{
    public int type;
    public int subtype;
    public int count;
}
