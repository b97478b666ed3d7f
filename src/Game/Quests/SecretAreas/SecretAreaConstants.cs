namespace Game.Quests.SecretAreas;

/// <summary>What the views of the secret area tell their mediators.</summary>
public static class SecretAreaConstants
{
    public const string AC_ENTRANCE_CLICK_BG = "ac_entrance_click_bg";
    public const string AC_ENTRANCE_CLICK_ENTER = "ac_entrance_click_enter";
    public const string AC_ENTRANCE_PROMPT_POP = "ac_entrance_prompt_pop";
    public const string AC_MAP_CLICK_CELL = "ac_map_click_cell";
    public const string AC_MAP_MOVE_EVENT = "ac_map_move_event";
    public const string AC_MAP_PROMPT_POP = "ac_map_prompt_pop";
    public const string AC_MAP_PREVIEW_TREASURE = "ac_map_preview_treasure";
    public const string AC_MAP_CLAIM_TREASURE = "ac_map_claim_treasure";
    public const string AC_MAP_KICK_OUT = "ac_map_kick_out";
    public const string AC_MAP_SETTLEMENT = "ac_map_settlement";
    public const string AC_MAP_REFRESH = "ac_map_refresh";
    public const string AC_MAP_SETTLEMENT_REQ = "ac_map_refresh_req";
}
