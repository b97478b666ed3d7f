namespace Game.Shop.Promotions;

public sealed class OTATextureDialogVO
{
    public string textureName = "";
}
