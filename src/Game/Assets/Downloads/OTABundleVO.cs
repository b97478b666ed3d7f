namespace Game.Assets.Downloads;

/// <summary>A bundle to fetch.</summary>
public class OTABundleVO
{
    public string? url;
    public int version;
}
