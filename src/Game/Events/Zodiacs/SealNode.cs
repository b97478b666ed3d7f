namespace Game.Events.Zodiacs;

/// <summary>A card of the seal screen, which is grey until it is lit.</summary>
public sealed class SealNode : Component
{
    public Card card = null!;

    /// <summary>The beam to the seal; the seal itself has none.</summary>
    public ViewObject? objLinkLight;

    public ViewObject objBackLight = null!;

    public void Show(DeckItemVO record, bool isLit)
    {
        SetActive(true);
        card.IsGrayCard = !isLit;
        card.SetDecorator(record);
        objLinkLight?.Active = isLit;
        objBackLight.Active = isLit;
    }
}
