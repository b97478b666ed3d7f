using System.Globalization;

namespace Game.Asleep.Developer;

/// <summary>Shows the layers of a card's art alone, to try them out.</summary>
public sealed class EffectCardView : Component
{
    /// <summary>The card that <see cref="Test"/> shows.</summary>
    public int test_id;

    private readonly EffectCardHelper loader = new();
    private string imgID = "";

    public void SetContent(DeckItemVO card)
    {
        Clear();
        imgID = card.imgID.ToString(CultureInfo.InvariantCulture);
        loader.Url = CardMultiLayer.GetCardMultiLayerURL(imgID, Card.CardSizeT.SIZE_640_960);
        loader.Request();
    }

    public void Test()
    {
        if (GDSProxy.Instance.GetCardDeckItemVO(test_id) is { } card)
            SetContent(card);
    }

    protected override void Created() => loader.RequestSuccess += (_, _) => loader.MakeArt(imgID, Object);

    protected override void Disabled() => Clear();

    private void Clear()
    {
        Object.DestroyChildren();
        loader.Release(unload: true);
    }
}
