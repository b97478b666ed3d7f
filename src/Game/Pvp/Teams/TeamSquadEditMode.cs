namespace Game.Pvp.Teams;

[EditMode(DeckEditMode.Arena3v3)]
public sealed class TeamSquadEditMode : PartyEditMode
{
    /// <summary>The team's party belongs to three players.</summary>
    public override bool HasCostLimit => false;

    public override void Save(string? followUp) => TournamentProxy.Instance?.Save3v3Party();
}
