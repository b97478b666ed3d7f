namespace Game.GuildWar.Bases;

/// <summary>A building's column and row in a layout that is to be saved.</summary>
public sealed record GvGMoveBuildingVO(int index, int xPosition, int yPosition)
{
    public override string ToString() => FormattableString.Invariant($"{index}_{xPosition}_{yPosition}");
}
