namespace Artwork.Pictures;

/// <summary>What those must know who put a card's art together.</summary>
public static class CardArt
{
    /// <summary>
    /// How much further down and to both sides than the card the layer with its creature reaches, as a share of the height. The frame cuts off
    /// the creature and what is around it, and no edge may show when the layer moves.
    /// </summary>
    public const float Overhang = 0.07f;
}
