namespace Game.Assets;

/// <summary>Covers the screen while art is fetched that the game can't go on without.</summary>
public partial class OTADownloadingMediator
{
    public const string NAME = "OTADownloadingMediator";

    /// <summary>From the arrival of a list until its last bundle. Replies that need art wait for it.</summary>
    public static bool IsDownloading { get; private set; }
}
