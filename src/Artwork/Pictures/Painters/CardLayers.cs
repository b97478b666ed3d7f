namespace Artwork.Pictures.Painters;

/// <summary>What a card's art consists of, from back to front.</summary>
[Flags]
internal enum CardLayers
{
    Place = 1,
    Magic = 2,
    Creature = 4,
    Sparks = 8,
    Shade = 16,
    All = Place | Magic | Creature | Sparks | Shade,

    /// <summary>What a figure that steps out leaves there.</summary>
    Left = All & ~Creature,
}
