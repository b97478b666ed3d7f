namespace Artwork.Pictures;

/// <summary>What must be known to put a card's art together.</summary>
public static class CardArt
{
    /// <summary>
    /// How far the layer with the creature reaches beyond the card, down and to both sides, as a share of the height. The frame cuts off
    /// the creature and what is around it, and no edge may show when the layer moves.
    /// </summary>
    public const float Overhang = 0.07f;
}
