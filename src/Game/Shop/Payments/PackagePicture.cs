namespace Game.Shop.Payments;

/// <summary>The gems of a package, and before them what else comes with it.</summary>
public class PackagePicture : Component
{
    public Picture gems = null!;
    public OTA_Texture extra = null!;

    public void SetContent(Payout package)
    {
        gems.Texture = TextureManager.Instance.GetTexture(package.gemsIcon);
        extra.SetActive(false);
        if (package.imgId is { Length: > 0 } picture)
            extra.SetMiscRes(picture);
    }
}
