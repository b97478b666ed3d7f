namespace Game.Upgrades.Gallery;

/// <summary>A list with eight feeders.</summary>
public sealed class FollowerSlotSample : Component
{
    private const int Cards = 8;
    private const int Price = 120;

    public FollowerSlot slot = null!;

    protected override void FirstFrame()
    {
        foreach (var card in new GetCardsVO([.. Enumerable.Range(1, Cards)], []).cards!)
            slot.AddCard(card, Price);
    }
}
