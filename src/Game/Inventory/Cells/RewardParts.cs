namespace Game.Inventory.Cells;

/// <summary>What a reward cell shows beside the picture.</summary>
[Flags]
internal enum RewardParts
{
    None = 0,
    Background = 1,
    Name = 2,
    Description = 4,
    Amount = 8,

    /// <summary>The count as a level, unless the amount is asked for.</summary>
    Level = 16,
}
