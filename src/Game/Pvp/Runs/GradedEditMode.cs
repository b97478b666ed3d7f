namespace Game.Pvp.Runs;

[EditMode(DeckEditMode.GradeArena)]
public sealed class GradedEditMode : PartyEditMode
{
    public override void Save(string? followUp)
    {
        if (Decks.CheckCanSave())
            ProxyManager.GetProxy<GradeArenaProxy>()?.SaveDeck(Decks.ConvertSlotsGidToString(DeckProxy.cardSlots));
    }
}
