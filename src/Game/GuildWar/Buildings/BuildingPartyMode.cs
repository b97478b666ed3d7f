namespace Game.GuildWar.Buildings;

/// <summary>The party that defends a building.</summary>
[EditMode(DeckEditMode.GvG)]
public sealed class BuildingPartyMode : PartyEditMode
{
    public override void Save(string? followUp) => NewGvGProxy.Instance?.SaveGvGParty(followUp);

    /// <summary>Not in a pause, for saving gives the deployed cards other numbers than they have in the workspace.</summary>
    public override void Keep(bool isOver)
    {
        if (isOver && Decks.CanSave)
            Save(null);
    }
}
