namespace Game.Battle.Records;

/// <summary>What an action does to the squad that took it. Playback reads the health only.</summary>
public sealed class PKFeedback
{
    public int continuedRound;
    public int roundCounter;
    public string? targetSquad;
    public int ATK;
    public int HP;
}
