namespace Game.Pvp.Results;

/// <summary>The points that a battle against another player has brought.</summary>
public class PVPResultVO : BaseVO
{
    public string? rivalName;

    /// <summary>"self" when the player has won.</summary>
    public string? winner;

    /// <summary>The parts of the points and then their total: four and one in an arena, two and one at a castle.</summary>
    public List<ResultRowVO>? thirdResult;

    public SpecialItemVO? specialItems;
}
