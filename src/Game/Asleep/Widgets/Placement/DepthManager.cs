namespace Game.Asleep.Widgets.Placement;

/// <summary>The depths of the layers of pages; smaller ones are nearer.</summary>
public static class DepthManager
{
    public const int MAIN_PAGE = 0;
    public const int HIDE_MENU = -250;
    public const int SECOND_PAGE = -450;
    public const int THIRD_PAGE = -550;

    public static Vector3 GetDepth(DepthType type) => GetDepth(type, Vector3.Zero);

    /// <summary>The origin at the depth of a layer.</summary>
    public static Vector3 GetDepth(DepthType type, Vector3 origin) => origin with { Z = GetDepthZ(type) };

    public static int GetDepthZ(DepthType type) => type switch
    {
        DepthType.HideMenu => HIDE_MENU,
        DepthType.SECONDARY => SECOND_PAGE,
        DepthType.THIRD => THIRD_PAGE,
        _ => MAIN_PAGE,
    };
}
