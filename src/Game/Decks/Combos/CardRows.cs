namespace Game.Decks.Combos;

public static class CardRows
{
    /// <summary>Gives each widget its card, and hides those that get none.</summary>
    public static void ShowCards(this IReadOnlyList<Card> widgets, IReadOnlyList<DeckItemVO?>? cards)
    {
        for (int i = 0; i < widgets.Count; i++)
        {
            var card = cards?.ElementAtOrDefault(i);
            widgets[i].SetActive(card != null);
            widgets[i].SetDecorator(card);
        }
    }
}
