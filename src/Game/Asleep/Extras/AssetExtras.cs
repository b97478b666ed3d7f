using System.Globalization;

namespace Game.Asleep.Extras;

/// <summary>What the classes of Assets could do besides.</summary>
public static class AssetExtras
{
    /// <summary>The pictures that atlases are to be shown with; one that was taken back meanwhile is dropped on arrival.</summary>
    private static readonly Dictionary<Atlas, string> WantedSheets = [];

    extension(OTA_Texture)
    {
        /// <summary>The card's picture at its full size.</summary>
        public static string GetCardBigResURL(string cardID) => OTA_Texture.GetCardResURL(cardID, Card.CardSizeT.SIZE_640_960);

        public static string GetQuestCityIconURL(string iconID) => OTA_Texture.GetMiscResURL("cityIcon_" + iconID);

        public static string GetQuestCityStatusURL(string status) => OTA_Texture.GetMiscResURL("cityStatus_" + status);

        /// <summary>The address of a resource of any type; empty for types without pictures.</summary>
        /// <param name="OTAType">One of <see cref="OTAResType"/>.</param>
        /// <param name="parameters">For a card its size, as a number.</param>
        public static string GetOTAResURL(string OTAType, string name, string[]? parameters) => OTAType switch
        {
            OTAResType.Card =>
                parameters is [var size, ..] ? OTA_Texture.GetCardResURL(name, (Card.CardSizeT)int.Parse(size, CultureInfo.InvariantCulture)) : "",
            OTAResType.Boss => OTA_Texture.GetBossResURL(name),
            OTAResType.Quest => OTA_Texture.GetQuestResURL(name),
            OTAResType.Npc => OTA_Texture.GetNpcResURL(name),
            OTAResType.Misc => OTA_Texture.GetMiscResURL(name),
            OTAResType.Scene => OTA_Texture.GetSceneResURL(name),
            _ => "",
        };
    }

    extension(OTA_Texture texture)
    {
        public void SetMiscResWithCallback(string miscName, Action<Texture?>? callback = null) => texture.SetMiscRes(miscName, callback: callback);
    }

    extension(TextureManager pictures)
    {
        public Texture? GetBigCard(string cardId) => pictures.GetTexture("Cards/640_960/" + cardId);

        /// <summary>One picture stands for all.</summary>
        public Texture? GetAvatar(string cardId) => pictures.GetTexture("Cards/480_600/0");

        public Texture? GetBG(string name) => pictures.GetTexture("Bg/" + name);

        public Texture? GetCardListBg(bool bGacha) => pictures.GetTexture(bGacha ? "UI/bg_cardpicker_gacha" : "UI/bg_cardpicker_default");

        /// <summary>One picture stands for all.</summary>
        public Texture? GetUpgradeAd(string name) => pictures.GetTexture("UI/upgrade_ad_enhance");

        public string GetSecretaryPath() => "UI/secretary_" + (PlayerInfoProxy.GetPlayerInfo()?.clan ?? 0);

        public Texture? GetCityBgTexture() => pictures.GetTexture(pictures.GetCityBgPath());

        public string GetGachaAdsPath(string gachaID) => "Gacha/" + gachaID;

        public Texture? GetLevelUpHeadTitle() => pictures.GetTexture("Localization/levelup");
    }

    extension(TextureHelper)
    {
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
            AssetPool.Instance.GetAsset(
                OTA_Texture.GetCardResURL(id, cardSize), GDSProxy.Instance.GetOTAResVersion(id, OTAResType.Card),
                callback, TextureHelper.GetCardAssetPoolId(cardSize));
        }
    }

    /// <summary>Shows all sprites of the atlas, on every screen, as their places in a downloaded picture.</summary>
    public static void SetOTATexture(this Atlas atlas, string textureName, string OTAType, AssetPoolId OTAPoolID, string[]? OTAParams = null)
    {
        string url = OTA_Texture.GetOTAResURL(OTAType, textureName, OTAParams);
        WantedSheets[atlas] = url;
        AssetPool.Instance.GetAsset(url, GDSProxy.Instance.GetOTAResVersion(textureName, OTAType), sheet =>
        {
            if (WantedSheets.GetValueOrDefault(atlas) == url)
                atlas.Replacement = sheet;
        }, OTAPoolID);
    }

    public static void RevertOTATexture(this Atlas atlas)
    {
        WantedSheets.Remove(atlas);
        atlas.Replacement = null;
    }
}
