namespace Artwork.Pictures.Charts;

/// <summary>What a hamlet is made of.</summary>
internal enum Yard { Well, Cottage, Chapel, Barn, Haystack, Garden, Orchard, Paddock }
