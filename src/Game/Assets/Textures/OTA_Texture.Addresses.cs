namespace Game.Assets.Textures;

public partial class OTA_Texture
{
    public static string GetCardResURL(string cardID, Card.CardSizeT size) => AssetBundlePathHelper.GetCardAssetBundlePath(cardID, size);

    public static string GetBossResURL(string bossID) => Address("boss_" + bossID, AssetBundlePathHelper.PathType.BOSS);

    public static string GetQuestResURL(string mapID) => GetQuestUrl("quest_" + mapID);

    public static string GetQuestUrl(string name) => Address(name, AssetBundlePathHelper.PathType.QUEST);

    public static string GetNpcResURL(string npcID) => Address("npc_" + npcID, AssetBundlePathHelper.PathType.NPC);

    public static string GetMiscResURL(string miscName) => Address(miscName, AssetBundlePathHelper.PathType.MISC);

    public static string GetSceneResURL(string sceneName) => Address("Scene_" + sceneName, AssetBundlePathHelper.PathType.SCENE);

    public static string GetAchievementIconResName(int iconID) => $"achie_icon_{iconID}";

    public static string GetEventCenterIconResName(string eventID) => eventID;

    public static string GetTeamSkillComboIconResName(string skillType) => "skill_combo_" + skillType;

    private static string Address(string name, int kind) => AssetBundlePathHelper.GetAssetBundlePath(name, kind, true);
}
