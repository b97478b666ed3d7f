namespace Game.Server;

/// <summary>The reply codes that the game knows by name.</summary>
public static class ServerErrorCode
{
    public const int NO_SUCH_ACTION = 15;
    public const int LOGIN_TOCKEN = 2001;
    public const int SERVER_MAINTAINENCE = 2002;
    public const int USER_BAN = 3001;
    public const int USER_SUSPEND = 3002;

    /// <summary>Codes up to this one end the session.</summary>
    public const int FATAL_MAX = 10000;

    public const int BP_NOT_ENOUGH = 10006;
    public const int YOU_NOT_BLONG_GUILD = 10047;
    public const int CASTLE_GARRISON_IN_BATTLE = 10103;
    public const int CITY_EVENT_SWEEP_HAVE_START_SWEEP = 10138;
    public const int FEATURE_CLOSE = 10199;
    public const int OPEN_ID_CHECK_ERROR = 10319;
    public const int BOSS_TOWER_ENTER_LEVEL_INSUFFICIENT = 10323;
    public const int ENDURANCE_NOT_ENOUGH = 10324;
    public const int LEADERBOARD_EXPIRED = 10328;
    public const int LEADERBOARD_CLOSED = 10331;
    public const int LEADERBOARD_LEVEL_UNREACHED = 10333;
    public const int GVG_ENEMY_BUILDING_WAS_DEAD = 10353;
    public const int GVG_ENEMY_WAS_DEAD = 10354;
    public const int GVG_SWITCH_CLOSE = 10377;
    public const int ZENFOLD_EMAIL_EXIST = 10379;
    public const int GVG_BUILDING_DEPLOY_FULL = 10630;
    public const int GVG_DEPLOYED_OTHER = 10631;
    public const int GVG_OUT_OF_SIGNUP_TIME = 10632;
    public const int GVG_OUT_OF_DEPLOYE_TIME = 10633;
    public const int GVG_OUT_OF_BATTLE_TIME = 10634;
    public const int FESTIVAL_OUT_OF_TIME = 10660;
    public const int SECRET_AREA_NOT_OPEN = 10702;
    public const int AUTO_ENHANCE_CLOSED = 10878;
    public const int SERVER_FAULT = 10903;
    public const int NOT_STORED = 10904;
    public const int NOT_THERE = 10916;
    public const int TOO_MANY_TRIES = 10921;
    public const int SIGNIN_INVALID_TOKEN_NAID = 11010;
    public const int CARD_IN_PARTY = 12004;
    public const int EQUIPMENT_OF_OTHER_CLASS = 13211;
    public const int EQUIPMENT_FITTED = 13213;
    public const int CARD_LOCKED = 14001;

    /// <summary>A failure that is not shown.</summary>
    public const int TIPS = 20000;

    /// <summary>Codes from this one on lead back to the home screen.</summary>
    public const int BACK_HOME_MIN = 100000;

    public const int ZENFOLD_ID_NOT_EXIST = 101007;
    public const int ZENFOLD_ID_EXIST = 112288;
    public const int ZENFOLD_ID_NOT_VALID_EMAIL = 112296;

    public static ErrorLevel GetErrorLevel(int code) => code switch
    {
        <= FATAL_MAX => ErrorLevel.Fatal,
        < BACK_HOME_MIN => ErrorLevel.Normal,
        _ => ErrorLevel.BackHome,
    };

    /// <summary>
    /// The player's cards and pieces aren't those on the screen any more: another window has sold one, locked it or put it to use.
    /// </summary>
    public static bool TellsOfOtherWindow(int code) =>
        code is NOT_THERE or CARD_IN_PARTY or CARD_LOCKED or EQUIPMENT_OF_OTHER_CLASS or EQUIPMENT_FITTED;

    /// <summary>Whether <see cref="ErrorCommand"/> decides how the game goes on, so that whoever asked needn't.</summary>
    public static bool EndsSession(int code) => GetErrorLevel(code) == ErrorLevel.Fatal && code != NO_SUCH_ACTION;

    /// <summary>For a request that only has to go on after refusals which don't end the session.</summary>
    public static Action<BaseVO> UnlessSessionEnds(Action<BaseVO>? refused) => refusal =>
    {
        if (!EndsSession(refusal.code))
            refused?.Invoke(refusal);
    };
}
