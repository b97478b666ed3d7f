namespace Game.Server;

/// <summary>Knows where downloaded art lies. Replies name the art that they need, and it is fetched before they are shown.</summary>
public interface IArtBundles
{
    /// <summary>A download that the player watches is under way.</summary>
    bool IsDownloading { get; }

    /// <summary>The bundles of some art in their current versions, whether they are here already or not.</summary>
    IEnumerable<OTABundleVO> Find(OTAPreLoadVO art);
}
