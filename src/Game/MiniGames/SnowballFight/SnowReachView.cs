namespace Game.MiniGames.SnowballFight;

/// <summary>A small board on which the cells that a weapon reaches shine.</summary>
public sealed class SnowReachView : Component
{
    private const int CellSize = 26;

    public ViewObject cellTemplate = null!;

    /// <summary>One of the types of <see cref="AttackRangeController"/>.</summary>
    public int weapon;

    /// <summary>The index of the cell that is thrown at.</summary>
    public int target;

    protected override void FirstShown()
    {
        const int cells = SnowballFightModule.BattleFieldRow * SnowballFightModule.BattleFieldColumn;
        var ranges = new AttackRangeController { Map = new int[cells], Column = SnowballFightModule.BattleFieldColumn };
        foreach (int cell in ranges.GetAttackRange(weapon, level: 1, target).Where(cell => cell is >= 0 and < cells))
        {
            (int row, int column) = Math.DivRem(cell, SnowballFightModule.BattleFieldColumn);
            cellTemplate.Copy(Object, new Vector3(
                (column - (SnowballFightModule.BattleFieldColumn - 1) / 2f) * CellSize,
                ((SnowballFightModule.BattleFieldRow - 1) / 2f - row) * CellSize, -1));
        }
    }
}
