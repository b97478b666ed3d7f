namespace Game.Asleep.Extras;

/// <summary>What the classes of Decks could do besides.</summary>
public static class DeckExtras
{
    extension(DeckProxy decks)
    {
        /// <summary>The value beside the last key that is reached, or 0.</summary>
        public int GetBestValue(int key, int[] keys, int[] values) =>
            keys.Length == values.Length ? values.ElementAtOrDefault(Array.FindLastIndex(keys, step => key >= step)) : 0;

        /// <summary>What a saved party cost when it was stored; -1 when there is none.</summary>
        public int GetDeckManaCost(int index) => DeckProxy.GetProfile(index)?.totalCost ?? -1;

        public DeckItemVO? GetBestCardByStar(IEnumerable<DeckItemVO> cards, int star) =>
            cards.LastOrDefault(card => card.star == star && card.cost >= 0);
    }

    extension(TeamEditorProxy editor)
    {
        public int[] FindCombosNeededCards(IEnumerable<ComboItemVO> combos) => [.. combos.SelectMany(combo => combo.cards).Distinct()];

        public int CalculateCurrentTeamEmptySlots(IEnumerable<DeckItemVO?> cards) => cards.Count(card => card == null);
    }
}
