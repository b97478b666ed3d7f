namespace Game.Pvp.Results;

/// <summary>A part of the points of a battle, or their total.</summary>
public sealed class ResultRowVO
{
    /// <summary>"basePoint", "dominationPoints", "bonus" or "mightPool".</summary>
    public string? type;

    public float point;

    /// <summary>What a row of victories adds, in percent.</summary>
    public int streakBonus;
}
