using System.Globalization;

namespace Game.Assets.Textures;

/// <summary>Puts textures into widgets and frees them again.</summary>
public static class TextureHelper
{
    /// <summary>Shows a texture with the widget's material, or with a plain one if it has none or a new one is asked for.</summary>
    public static void SetTexture(Picture? ut, Texture? tex, bool bResetMaterial = false)
    {
        if (ut == null || tex == null)
            return;
        if (bResetMaterial || ut.Material == null)
            ut.Material = Material.Find(Material.Tinted);
        ut.Texture = tex;
    }

    /// <summary>Takes the texture out of the widget and frees its memory; who else shows it loads it again.</summary>
    public static void UnloadTexture(Picture? ut)
    {
        if (ut?.Texture is not { } texture)
            return;
        texture.Unload();
        ut.Texture = null;
    }

    /// <summary>The pool for single pictures of cards.</summary>
    public static AssetPoolId GetCardAssetPoolId(Card.CardSizeT cardSize) => cardSize switch
    {
        Card.CardSizeT.SIZE_126_126 => AssetPoolId.CARD_126,
        Card.CardSizeT.SIZE_195_293 => AssetPoolId.CARD_195,
        _ => AssetPoolId.DEFAULT,
    };

    /// <summary>Gets a card's picture for whoever draws it himself.</summary>
    public static void GetCardTexture(int cardId, Card.CardSizeT cardSize = Card.CardSizeT.SIZE_126_126, Action<Texture?>? callback = null)
    {
        string id = cardId.ToString(CultureInfo.InvariantCulture);
        AssetPool.Instance.GetAsset(OTA_Texture.GetCardResURL(id, cardSize), GDSProxy.Instance.GetOTAResVersion(id, OTAResType.Card), callback, GetCardAssetPoolId(cardSize));
    }
}
