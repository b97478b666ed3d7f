namespace Artwork.Pictures.Scenes;

/// <summary>What is seen of a chest.</summary>
internal enum ChestPart
{
    Closed,

    /// <summary>Open, with nothing in it.</summary>
    Emptied,

    /// <summary>What its lid lies on.</summary>
    Box,
    Lid,

    /// <summary>It leans back, so that its inside is seen.</summary>
    OpenLid,
}
