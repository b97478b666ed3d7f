namespace Game.Cards.Gallery;

/// <summary>A strip of cards, and a place to drop them on.</summary>
public sealed class CardStripSample : Component
{
    private const int Cards = 60;

    public CardPicker picker = null!;
    public Card chosen = null!;
    public ViewObject place = null!;

    protected override void FirstFrame()
    {
        picker.UpdateCardList([.. Enumerable.Range(1, Cards).Select(id => GDSProxy.Instance.GetMaxLevelCard(id)).OfType<DeckItemVO>()]);
        picker.dragDropHandler += (_, drop) => Take((List<object?>)drop.data!);
    }

    private void Take(List<object?> tileAndPlace)
    {
        if (tileAndPlace is not [CardListItem tile, ViewObject under] || !under.IsUnder(place))
            return;
        if (chosen.mData is { } before)
            picker.AddCard(before, true);
        chosen.SetActive(true);
        chosen.SetDecorator(tile.data);
        picker.DelCard(tile);
    }
}
