namespace Artwork.Pictures.People;

/// <summary>How much of a person is seen.</summary>
internal enum Extent
{
    /// <summary>Head and shoulders.</summary>
    Bust,

    /// <summary>Down to the hips, with hands.</summary>
    Half,

    /// <summary>Down to the middle of the thighs, or to a horse's back.</summary>
    Thighs,

    /// <summary>As much as fills the area, from the hips on.</summary>
    Filling,
    Whole,
}
