namespace Game.Player;

/// <summary>The values of the player that a reward can raise.</summary>
public static class PLAYER_SUBTYPE
{
    public const int ST_CUR_AP = 1;
    public const int ST_CUR_BP = 2;
    public const int ST_EXP = 3;
    public const int ST_GOLD = 4;
    public const int ST_FRIEND_POINT = 5;
    public const int ST_GEMS = 6;
    public const int ST_MAX_AP = 7;
    public const int ST_MAX_BP = 8;
    public const int ST_LEVEL = 9;
    public const int ST_WORLD_GEMS = 10;
    public const int ST_WOOD = 19;
    public const int ST_STONE = 20;
    public const int ST_PVP = 21;
    public const int ST_VERIFY = 23;
}
