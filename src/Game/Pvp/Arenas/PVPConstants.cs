namespace Game.Pvp.Arenas;

public static class PVPConstants
{
    // What views tell their mediators.
    public const string AC_ENTER = "ac_enter";
    public const string AC_VIEW_REWARD = "ac_view_reward";
    public const string AC_GET_RANK = "ac_get_rank";
    public const string AC_RULE = "ac_rule";
    public const string AC_BATTLE = "ac_battle";
    public const string AC_VIEW_PLAYER = "ac_view_player";
    public const string AC_REFRESH = "ac_refresh_player";
    public const string AC_USE_ITEM_1DAY = "ac_use_item_1day";
    public const string AC_POP_CLOSED = "ac_pop_closed";
    public const string AC_POP_SHOWED = "ac_pop_showd";
    public const string AC_RESULT_CLOSE = "ac_result_close";

    // The kinds of points in a result.
    public const string TP_RESULT_BASE = "basePoint";
    public const string TP_RESULT_DOMINATION = "dominationPoints";
    public const string TP_RESULT_BONUS = "bonus";
    public const string TP_RESULT_WIN_STREAK = "winStreakBonus";
    public const string TP_RESULT_CHAIN = "chainBonus";
    public const string TP_RESULT_FAIL = "failPoint";
    public const string TP_RESULT_TOTAL = "totalPoints";
    public const string TP_RESULT_MIGHT_POOL = "mightPool";
}
