namespace Game.App;

public static class GameConstant
{
    public const int LOAD_PERCENT_MAINSCENE = 50;
    public const int LOAD_PERCENT_PRIVACY = 55;
    public const int LOAD_PERCENT_GETURL = 60;
    public const int LOAD_PERCENT_GETTIME = 65;
    public const int LOAD_PERCENT_PRE_SIGN_UP_OK = 70;
    public const int LOAD_PERCENT_ZENFOLD_ID = 75;
    public const int LOAD_PERCENT_GET_ITEMS_MANIFETS = 80;

    /// <summary>Above 100, which closes the loading view.</summary>
    public const int LOAD_PERCENT_PRE_GDS_STRING_OK = 101;

    public const string AC_QUIT_OPERATION = "ac_quit_op";
    public const string AC_LOADING_FINISHED = "loading_finished";
    public const string AC_CLOSE = "ac_close";
    public const string AC_CANCEL = "ac_cancel";
    public const string AC_OK = "ac_ok";

    public const int superStar = 8;
    public const int specialStar9 = 9;
    public const int specialStar10 = 10;

    public const int FTE_STAGE_FOIL = 29;

    /// <summary>What battle records call the two teams.</summary>
    public static class BattleConsts
    {
        public const string TEAM_SELF = "self";
        public const string TEAM_ENEMY = "rival";
    }
}
