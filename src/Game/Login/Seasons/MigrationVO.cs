namespace Game.Login.Seasons;

/// <summary>The moves that are on offer at the season's end.</summary>
public sealed class MigrationVO : BaseVO
{
    public MigrationItemVO[] targets = [];

    /// <summary>Those of which some can be taken into a fresh start.</summary>
    public DeckItemVO[] cards = [];
}
