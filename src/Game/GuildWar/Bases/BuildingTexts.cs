namespace Game.GuildWar.Bases;

/// <summary>How the war's screens write about buildings.</summary>
public static class BuildingTexts
{
    private static readonly Vector3 TipOffset = new(128, 0, 0);

    /// <summary>Empty for a type that the static data lacks.</summary>
    public static string NameOf(int type) => GDSProxy.Instance.GetGvGBuildingType(type)?.name is { } key ? DataStr.getString(key) : "";

    /// <inheritdoc cref="NameOf"/>
    public static string DescriptionOf(int type) => GDSProxy.Instance.GetGvGBuildingType(type)?.desc is { } key ? DataStr.getString(key) : "";

    /// <summary>"2/3", or "2" where the limit is negative.</summary>
    public static string Posts(int count, int limit) => limit < 0 ? Utils.IntToString(count) : FormattableString.Invariant($"{count}/{limit}");

    public static void ShowTip(int type, Component picture) => MainContainer.ShowTooltip(DescriptionOf(type), picture.Object, TipOffset);

    /// <summary>The badge of a building's or an upgrade's level.</summary>
    public static void ShowLevel(OTA_Texture badge, int level) =>
        badge.SetMiscRes("gvgBuildingSkillLevel_" + Utils.IntToString(level), poolID: AssetPoolId.GVG_BUILDING_SKILL);

    public static void ShowClass(OTA_Texture icon, int classId) =>
        icon.SetMiscRes(ClassesMediator.GetSmallClassSpriteName(classId), poolID: AssetPoolId.GVG_OTHERS);
}
