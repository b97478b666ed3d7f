namespace Game.Assets.Downloads;

/// <summary>A downloadable picture, sound or scene and its current version.</summary>
public sealed class OTAVersionVO
{
    public string? id;
    public string? type;
    public int version;

    /// <summary>Not 0 when the resource is fetched at start-up.</summary>
    public int isInitial;
}
