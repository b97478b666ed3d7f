namespace Game.Siege.Records;

/// <summary>A castle's wall, gate or troops.</summary>
public sealed class CastleDefenseItemVO
{
    public int curHP;
    public int curLevel;
    public bool isMaxLevel;
    public int curProgressValue;
    public int maxProgressValue;
    public int curLevelHp;
    public int curLevelAttack;
    public int nextLevelHp;
    public int nextLevelAttack;

    // Of building once.
    public int costGold;
    public int costWood;
    public int costStone;

    // How much the troops mend at a time, and how many seconds lie between.
    public int curLevelHPRecover;
    public int curLevelHPRecoverSecs;
    public int nextLevelHPRecover;
    public int nextLevelHPRecoverSecs;
    public int HPRecoverLeftSecs;
    public int HPRecover;
}
