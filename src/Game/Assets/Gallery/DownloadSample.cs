namespace Game.Assets.Gallery;

/// <summary>Has a download view fetch the small art of some cards.</summary>
public sealed class DownloadSample : Component
{
    public OTADownloadingView view = null!;
    public int count = 12;

    protected override void FirstFrame()
    {
        if (World.FindComponent<OTAResourceManager>() == null)
            Add<OTAResourceManager>();
        view.SetContent([.. Enumerable.Range(1, count).Select(id => new OTABundleVO
        {
            url = OTA_Texture.GetCardResURL($"{id}", Card.CardSizeT.SIZE_195_293),
            version = 1,
        })], OTADownloadingView.InPlay);
    }
}
