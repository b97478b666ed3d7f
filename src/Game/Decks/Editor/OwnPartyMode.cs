namespace Game.Decks.Editor;

[EditMode(DeckEditMode.Normal)]
public sealed class OwnPartyMode : PartyEditMode
{
    public override bool EditsSavedParties => true;

    public override void Save(string? followUp)
    {
        if (Decks.CheckCanSave())
            Decks.SaveDeck(Decks.ConvertSlotsGidToString(DeckProxy.cardSlots), followUp);
    }

    public override void Keep() => Decks.SaveChanges();
}
