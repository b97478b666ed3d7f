namespace Game.Pvp.Runs;

/// <summary>The picked cards are borrowed and cost no mana.</summary>
[EditMode(DeckEditMode.RandomArena)]
public sealed class DraftEditMode : PartyEditMode
{
    public override bool LendsCards => true;

    public override void Save(string? followUp)
    {
        if (Decks.IsLeaderEmpty())
            ConfirmationExtension.Tell("error.10015");
        else
            ProxyManager.GetProxy<RandomArenaProxy>()?.SaveDeck(Decks.ConvertSlotsGidToString(DeckProxy.cardSlots));
    }
}
