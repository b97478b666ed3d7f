namespace Game.Base;

/// <summary>The store that the game was bought in.</summary>
public static class ZPlat
{
    public const int Unknown = 0;
    public const int Apple = 1;
    public const int GooglePlay = 2;
    public const int Amazon = 3;

    public static int curPlat { get; private set; } = GooglePlay;

    public static string curPlatStr => curPlat switch
    {
        Apple => "appstore",
        GooglePlay => "Google",
        Amazon => "amazon",
        _ => "unknow",
    };

    public static void setCurPlat(int plat) => curPlat = plat;
}
