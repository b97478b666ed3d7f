namespace Game.Siege.Records;

/// <summary>All that defends a castle.</summary>
public sealed class CastleDefenseVO
{
    public int garrisonTroopNum;
    public int bossCurHp;
    public int bossMaxHp;

    /// <summary>Wall, gate and troops.</summary>
    public List<CastleDefenseItemVO>? itemVO;

    public CastleDefenseItemVO? Find(DefenseItemType type) => itemVO?.ElementAtOrDefault((int)type - 1);
}
