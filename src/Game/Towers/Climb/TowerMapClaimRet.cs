namespace Game.Towers.Climb;

public sealed class TowerMapClaimRet : BaseVO
{
    /// <summary>The floor whose chest was claimed.</summary>
    public int floorId;
}
