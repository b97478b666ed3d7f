namespace Game.Events.Forests;

/// <summary>The party that explores the forest.</summary>
[EditMode(DeckEditMode.MagicForest)]
public sealed class ForestPartyMode : PartyEditMode
{
    public override bool EditsSavedParties => true;

    public override void Save(string? followUp)
    {
        if (Decks.CheckCanSave())
            MagicForestProxy.Instance.ReqSaveParty(Decks.ConvertSlotsGidToString(DeckProxy.cardSlots), followUp);
    }

    public override void Keep()
    {
        Decks.SaveChanges();
        if (Decks.CanSave)
            Save(null);
    }
}
