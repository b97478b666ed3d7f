namespace Game.Decks.Editor;

[EditMode(DeckEditMode.Normal)]
public sealed class OwnPartyMode : PartyEditMode
{
    public override void Save(string? followUp)
    {
        if (Decks.CheckCanSave())
            Decks.SaveDeck(Decks.ConvertSlotsGidToString(DeckProxy.cardSlots), followUp);
    }

    public override void Keep()
    {
        Decks.SaveChanges();
        // A party that another feature has borrowed the screen for goes there, as on the way back.
        if (Decks is { SaveDeckEvent: not null, CanSave: true })
            Save(null);
    }
}
