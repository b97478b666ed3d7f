namespace Game.Decks.Squads;

/// <summary>Slots that show one squad of the workspace and write every change straight back.</summary>
public sealed class StorageDeck : StorageTable
{
    private int currentIndex;

    public int GetIndex() => currentIndex;

    public void UpdateSquad(int squad)
    {
        if (squad is < 0 or >= DeckProxy.nSquad)
            return;
        currentIndex = squad;
        for (int i = 0; i < slotList.Count; i++)
            slotList[i].SetContent(DeckProxy.cardSlots.ElementAtOrDefault(PositionOf(i)));
        NotifyUpdate();
    }

    public override void OnStorageChanged()
    {
        for (int i = 0; i < slotList.Count && PositionOf(i) < DeckProxy.cardSlots.Count; i++)
            DeckProxy.cardSlots[PositionOf(i)] = slotList[i].data as DeckItemVO;
    }

    public List<ComboItemVO> GetSelfSingleCombos() => CommonProxyProvider.DeckProxy?.GetSelfSingleCombo(currentIndex) ?? [];

    public List<ComboItemVO> GetSquadCombos() => CommonProxyProvider.DeckProxy?.CalculateSquadCombo(currentIndex) ?? [];

    public int GetSquadProperty(string property) => CommonProxyProvider.DeckProxy?.CalculateSquadProperty(currentIndex, property) ?? 0;

    private int PositionOf(int slot) => currentIndex * slotCount + slot;
}
