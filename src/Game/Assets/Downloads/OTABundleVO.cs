namespace Game.Assets.Downloads;

/// <summary>A bundle to fetch.</summary>
public sealed class OTABundleVO
{
    public string? url;
    public int version;
}
