namespace Game.Data;

/// <summary>Type codes of rewards and items.</summary>
public static class GDS_TYPE
{
    public const int T_ITEM = 1;
    public const int T_CARD = 2;
    public const int T_PLAYERINFO = 3;
    public const int T_EQUIPMENT = 4;
    public const int T_CATALOG = 5;
    public const int T_CATALOG_GROUP = 6;
}
