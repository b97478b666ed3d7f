namespace Game.Towers.Climb;

public class TowerMapClaimRet : BaseVO
{
    /// <summary>The floor whose chest was claimed.</summary>
    public int floorId;
}
