namespace Game.Assets;

/// <summary>Shows a downloaded picture on the widget beside it.</summary>
public partial class OTA_Texture : Component
{
    /// <summary>Shows the main background of this name, unless another one was asked for by the time it is there.</summary>
    public void SetMainBackgroundRes(string miscName, bool needActive = false, AssetPoolId poolID = AssetPoolId.DEFAULT)
    {
        if (miscName == MainContainer.lastBGPath && Resources.Texture("Bg/" + miscName) is { } picture)
            Utils.SetFixedTexture(Get<Picture>(), picture, topLeft: false, makePixelPerfect: false);
    }
}
