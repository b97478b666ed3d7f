namespace Game.Pvp.Teams;

[EditMode(DeckEditMode.Arena3v3)]
public sealed class TeamSquadEditMode : PartyEditMode
{
    public override void Save(string? followUp) => TournamentProxy.Instance?.Save3v3Party();
}
