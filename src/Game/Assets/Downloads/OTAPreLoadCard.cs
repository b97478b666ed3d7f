namespace Game.Assets.Downloads;

/// <summary>Picture ids of cards, by the size wanted.</summary>
public sealed class OTAPreLoadCard
{
    /// <summary>126 x 126</summary>
    public List<int>? size0;

    /// <summary>195 x 293</summary>
    public List<int>? size1;

    public List<int>? size2;
}
