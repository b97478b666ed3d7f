using System.Globalization;

namespace Game.Assets.Textures;

/// <summary>The built-in pictures by what they show. What is missing is null.</summary>
public sealed class TextureManager
{
    private const string ClanLetters = "vvdb";

    private static TextureManager? _instance;

    public static TextureManager Instance => _instance ??= new TextureManager();

    public Texture? GetTexture(string path) => Resources.Texture(path);

    /// <summary>The picture in the player's language, or the English one.</summary>
    public Texture? GetTextureCurrLanguage(string path)
    {
        string own = $"{path}_{PlayerSettingsProxy.GetAppLanguage()}";
        return GetTexture(Resources.Has(own) ? own : path + "_en");
    }

    public Texture? GetCard(string cardId) => GetTexture("Cards/195_293/" + cardId);

    public Texture? GetMiddleCard(string cardId) => GetTexture("Cards/360_540/" + cardId);

    public Texture? GetSmallCard(string cardId) => GetTexture("Cards/126_126/" + cardId);

    public string GetComboPath(string comboId) => "Skill/55_55/" + comboId;

    public Texture? GetCombo(string comboId) => GetTexture(GetComboPath(comboId));

    public string GetItemPath(string itemID)
    {
        string name = "", desc = "", path = "";
        ResourcePathConfig.ItemPathConfig(GDS_TYPE.T_ITEM, int.Parse(itemID, CultureInfo.InvariantCulture), ref name, ref desc, ref path);
        return path;
    }

    public Texture? GetItem(string itemID) => GetTexture(GetItemPath(itemID));

    public Texture? GetCardBorder_195(int clan, bool golden, bool foil) =>
        GetTexture($"UI/card_border_195_293_{ClanLetters[Math.Clamp(clan, 0, 3)]}{(golden ? "g" : "")}{(foil ? "f" : "")}");

    public string GetCampPathByID(string id) => "UI/camp_" + id;

    public Texture? GetCampTextureByID(string id) => GetTexture(GetCampPathByID(id));

    public string GetCityBgPath() => "Bg/bg_home_" + (PlayerClan is 1 or 2 ? PlayerClan : 1);

    public Texture? GetLevelUpWing() => GetTexture("UI/wing");

    public Texture? GetStageComplete() => GetTexture("Localization/stagecompleted");

    private static int PlayerClan => PlayerInfoProxy.GetPlayerInfo()?.clan ?? 0;
}
