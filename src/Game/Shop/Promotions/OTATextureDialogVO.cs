namespace Game.Shop.Promotions;

public class OTATextureDialogVO
{
    public string textureName = "";
}
