namespace Game.Player.Levels;

/// <summary>What a new level brought.</summary>
public sealed class LevelUpVO
{
    public int maxCardChange;
    public int pointsChange;
    public int APChange;
    public int BPChange;
    public LevelUpExtraVO? rewards;
}
