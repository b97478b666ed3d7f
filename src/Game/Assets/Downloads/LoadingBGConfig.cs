namespace Game.Assets.Downloads;

/// <summary>A picture that is shown while resources are downloaded, with the keys of its texts.</summary>
public sealed class LoadingBGConfig
{
    public string? OTALoadingBGName;
    public string? OTALoadingSubtitleKey;
    public string? OTALoadingDescKey;
}
