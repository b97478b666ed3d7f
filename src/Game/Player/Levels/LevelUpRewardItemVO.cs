namespace Game.Player.Levels;

public sealed class LevelUpRewardItemVO
{
    public int type;
    public int subtype;
    public int count;
}
