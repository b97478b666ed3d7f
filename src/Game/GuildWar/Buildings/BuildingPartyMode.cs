namespace Game.GuildWar.Buildings;

/// <summary>The party that defends a building.</summary>
[EditMode(DeckEditMode.GvG)]
public sealed class BuildingPartyMode : PartyEditMode
{
    public override void Save(string? followUp) => NewGvGProxy.Instance?.SaveGvGParty(followUp);
}
