namespace Game.Cards.Gallery;

/// <summary>Shows a card in the view of full pictures.</summary>
public sealed class DetailSample : Component
{
    public CardDetailView view = null!;
    public int card;
    public bool isFoil;

    protected override void FirstFrame()
    {
        if (GDSProxy.Instance.GetMaxLevelCard(card) is not { } record)
            return;
        record.isFoil = isFoil;
        record.borderType = 1;
        view.SetContent(record);
    }
}
