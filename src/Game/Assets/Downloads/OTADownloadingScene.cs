namespace Game.Assets.Downloads;

/// <summary>A downloaded loading picture with its texts.</summary>
public sealed class OTADownloadingScene : Component
{
    public OTA_Texture BGTexture = null!;
    public Label Subtitle = null!;
    public Label Content = null!;

    public void SetContent(string imageName, string subtitleKey, string contentKey)
    {
        Subtitle.Text = DataStr.getString(subtitleKey);
        Content.Text = DataStr.getString(contentKey);
        BGTexture.SetMiscRes(imageName);
    }

    public void Release() => BGTexture.Release();
}
