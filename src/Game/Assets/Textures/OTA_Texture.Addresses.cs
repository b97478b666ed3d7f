using System.Globalization;

namespace Game.Assets.Textures;

public partial class OTA_Texture
{
    public static string GetCardResURL(string cardID, Card.CardSizeT size) => AssetBundlePathHelper.GetCardAssetBundlePath(cardID, size);

    /// <summary>The card's picture at its full size.</summary>
    public static string GetCardBigResURL(string cardID) => GetCardResURL(cardID, Card.CardSizeT.SIZE_640_960);

    public static string GetBossResURL(string bossID) => Address("boss_" + bossID, AssetBundlePathHelper.PathType.BOSS);

    public static string GetQuestResURL(string mapID) => GetQuestUrl("quest_" + mapID);

    public static string GetQuestUrl(string name) => Address(name, AssetBundlePathHelper.PathType.QUEST);

    public static string GetNpcResURL(string npcID) => Address("npc_" + npcID, AssetBundlePathHelper.PathType.NPC);

    public static string GetMiscResURL(string miscName) => Address(miscName, AssetBundlePathHelper.PathType.MISC);

    public static string GetSceneResURL(string sceneName) => Address("Scene_" + sceneName, AssetBundlePathHelper.PathType.SCENE);

    public static string GetQuestCityIconURL(string iconID) => GetMiscResURL("cityIcon_" + iconID);

    public static string GetQuestCityStatusURL(string status) => GetMiscResURL("cityStatus_" + status);

    public static string GetAchievementIconResName(int iconID) => $"achie_icon_{iconID}";

    public static string GetEventCenterIconResName(string eventID) => eventID;

    public static string GetTeamSkillComboIconResName(string skillType) => "skill_combo_" + skillType;

    /// <summary>The address of a resource of any type; empty for types without pictures.</summary>
    /// <param name="OTAType">One of <see cref="OTAResType"/>.</param>
    /// <param name="parameters">For a card its size, as a number.</param>
    public static string GetOTAResURL(string OTAType, string name, string[]? parameters) => OTAType switch
    {
        OTAResType.Card => parameters is [var size, ..] ? GetCardResURL(name, (Card.CardSizeT)int.Parse(size, CultureInfo.InvariantCulture)) : "",
        OTAResType.Boss => GetBossResURL(name),
        OTAResType.Quest => GetQuestResURL(name),
        OTAResType.Npc => GetNpcResURL(name),
        OTAResType.Misc => GetMiscResURL(name),
        OTAResType.Scene => GetSceneResURL(name),
        _ => "",
    };

    private static string Address(string name, int kind) => AssetBundlePathHelper.GetAssetBundlePath(name, kind, true);
}
