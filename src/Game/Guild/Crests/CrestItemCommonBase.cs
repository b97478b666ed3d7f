namespace Game.Guild.Crests;

/// <summary>Looks up what crests are made of.</summary>
public partial class CrestItemCommonBase : Component
{
    // The kinds of pictures.
    public const int Style = 1;
    public const int Emblem = 2;

    public static Color GetColorByID(int id)
    {
        if (GDSProxy.Instance.gdsVO?.CrestColor?.Find(row => row.CrestColorID == id) is { } color)
            return new Color(color.CrestColorR / 255f, color.CrestColorG / 255f, color.CrestColorB / 255f);
        Log.Error("Color does not exist!");
        return Color.White;
    }

    public static string GetImageNameByID(int id, int type) => type switch
    {
        Style => StyleOf(id)?.CrestStyleImageName ?? "",
        Emblem => EmblemOf(id)?.CrestImageName ?? "",
        _ => "",
    };

    public static int GetImageVersionByID(int id, int type) => type switch
    {
        Style => StyleOf(id)?.Version ?? 1,
        Emblem => EmblemOf(id)?.Version ?? 1,
        _ => 1,
    };

    public static string GetCrestResURL(string imageName) => AssetBundlePathHelper.GetPathFromRoot("crest/" + imageName, true);

    public static string GetSmallCrestResURL(string imageName) => GetCrestResURL(imageName + "_s");

    public static string GetResURL(int id, int type) => GetCrestResURL(GetImageNameByID(id, type));

    public static string GetSmallResURL(int id, int type) => GetSmallCrestResURL(GetImageNameByID(id, type));

    protected static GDS_CrestStyle? StyleOf(int id) => GDSProxy.Instance.gdsVO?.CrestStyle?.Find(row => row.CrestStyleID == id);

    protected static GDS_CrestEmblem? EmblemOf(int id) => GDSProxy.Instance.gdsVO?.CrestEmblem?.Find(row => row.CrestEmblemID == id);

    protected static bool IsPremium(bool? row)
    {
        if (row == null)
            Log.Error("the item is invalid!");
        return row == true;
    }
}
