namespace Game.App;

/// <summary>The notifications of the newer modules.</summary>
public static class ApplicationConstants
{
    public const string BACK = "constants_back";
    public const string CLOSE = "constants_close";
    public const string GET_HELP = "constants_get_help";
    public const string SHOW_REWARDS_PREVIEW = "show_rewards_preview";
    public const string HOTFIX_DOWNLOAD_CONFIG = "hotfix_download_config";
    public const string HOTFIX_CONFIG_DOWNLOAD_FINISHED = "hotfix_download_finished";
    public const string MODULE_ALCHEMY_ENTER = "module_alchemy_enter";
    public const string MOUDLE_ALCHEMY_COMPOSE = "moudle_alchemy_compose";
    public const string ANTI_CHEAT_QUESTION = "ANTI_CHEAT_QUESTION";
    public const string MODULE_NAME_QUEST_AUTO_EXPLORE = "module_name_quest_auto_explore";
    public const string QUEST_AUTO_EXPLORE_ENTER = "quest_auto_explore_enter";
    public const string QUEST_AUTO_EXPLORE_REWARDS_PREVIEW = "quest_auto_explore_rewards_preview";
    public const string COMMAND_MAP_ITEM_CLICK = "command_map_item_click";
    public const string QUEST_AUTO_EXPLORE_REWARDS_SHOW = "quest_auto_explore_rewards_show";
    public const string QUEST_AUTO_EXPLORE_SWITCH = "quest_auto_explore_switch";
    public const string COUNT_DOWN_SHOW = "count_down_show";
    public const string COUNT_DOWN_STOP = "count_down_stop";
    public const string TOTAL_LIST_ENTER = "total_list_enter";

    /// <summary>Opens the combo finder.</summary>
    public const string COMBOEDITOR_CLICK = "comboeditor_show";

    public const string COMBOEDITOR_RESET = "comboeditor_reset";
    public const string SQUAD_EDITOR_INDEX_CHANGED = "squad_editor_index_changed";
    public const string UPDATE_DECK_PANEL_DATA = "update_deck_panel_data";
    public const string MENU_OPTION_DECK_EDITOR_SORT_NEW = "menu_option_deck_editor_sort_new";
    public const string MENU_OPTION_COMMON_SAVE = "menu_option_common_save";
    public const string MODULE_FEATURE_HELP_NOT_PARAM = "module_feature_help_not_param";
    public const string MODULE_FEATURE_HELP_RAW = "module_feature_help_raw";
    public const string MODULE_GLOBAL_INVENTORY_MULTI_SELL = "module_global_inventory_multi_sell";
    public const string MAGICFOREST_PREDATOR_REWARDS = "magicforest_predator_rewards";
    public const string MAGICFOREST_EXPLORE_ENTER = "magicforest_explore_enter";
    public const string MAGICFOREST_TOTAL_REWARDS = "magicforest_total_rewards";
    public const string MAGICFOREST_ENTER = "magicforest_enter";
    public const string MAGICFOREST_ENTER_FOREST = "magicforest_enter_forest";
    public const string MAGCIFOREST_EDIT_PARTY = "magicforest_edit_party";
    public const string MAGICFOREST_CLAIM_REWARDS = "magicforest_claim_rewards";
    public const string MAGICFOREST_FIND_ENEMYS = "magicforest_find_enemys";
    public const string PRE_GET_ITEMS_MANIFEST = "pre_get_items_manifest";
    public const string MODULE_MEDIATOR_SWITCHED_IN = "module_mediator_switch_in";
    public const string MODUEL_MEDIATOR_SWITCHED_OUT = "moduel_mediator_switched_out";
    public const string MODUEL_MEDIATOR_POPUP = "moduel_mediator_popup";
    public const string MODUEL_MEDIATOR_RETURNED = "moduel_mediator_returned";
    public const string MULTI_EDITOR_SELL_PAGE = "multi_editor_sell_page";
    public const string MULTI_EDITOR_SELL_SELECTED = "multi_editor_sell_select";
    public const string MULTI_EDITOR_CLEAN_MARK = "multi_editor_clean_mark";
    public const string MULTI_EDITOR_SELL_SUCCESS = "multi_editor_sell_success";
    public const string PRIZE_WHEEL_REQ_PRIZE_CONFIG = "prize_wheel_req_prize_config";
    public const string PRIZE_WHEEL_UPDATE_PRIZE_CONFIG = "prize_wheel_update_prize_config";
    public const string PRIZE_WHEEL_RECIVED_REWARD = "prize_wheel_recived_reward";
    public const string TOURNAMENT_ARENA_ENTER_ARENA = "tournament_arena_enter_arena";
    public const string MODULE_RANDOM_ARENA_REWARDS_PREVIEW = "moudle_random_arena_rewards_preview";
    public const string RANDOM_ARENA_REWARDS_PREVIEW_ENTER = "random_arena_rewards_preview_enter";
    public const string MODULE_GRADE_ARENA_REWARDS_PREVIEW = "moudle_grade_arena_rewards_preview";
    public const string GRADE_ARENA_REWARDS_PREVIEW_ENTER = "grade_arena_rewards_preview_enter";
    public const string MODULE_MENU_DEFUALT = "default";
    public const string MODULE_RANDOM_ARENA = "module_random_arena";
    public const string ENTER_MODULE_RANDOM_ARENA = "enter_module_random_arena";
    public const string RANDOM_ARENA_CLAN_SLECETED = "random_arena_clan_sleceted";
    public const string RANDOM_ARENA_COMBO_SLECETED = "random_arena_combo_sleceted";
    public const string RANDOM_ARENA_CARDS_SLECETED = "random_arena_cards_sleceted";
    public const string RANDOM_ARENA_ENROLL = "random_arena_enroll";
    public const string RANDOM_ARENA_EDITOR_DECK = "random_arena_editor_deck";
    public const string RANDOM_ARENA_CANCEL = "random_arena_cancel";
    public const string MODULE_REWARD_PREVIEW = "module_reward_preview";
    public const string REWARD_PREVIEW_SHOW = "reward_preview_show";
    public const string REWARD_PREVIEW_GET = "reward_preview_get";
    public const string SETTING_CLEAR_GDS = "setting_clear_gds";
    public const string SETTING_CLEAR_CACHE = "setting_clear_cache";
    public const string SHOP_MEDIATOR_GET_ITEM_MANIFEST = "shop_mediator_get_item_manifest";
    public const string HIDE_SIDE_TOOL_BAR_BY_MULIT_TAG = "hide_side_tool_bar_by_mulit_tag";
    public const string SHOW_SIDE_TOOL_BAR_BY_MULIT_TAG = "show_side_tool_bar_by_mulit_tag";
    public const string REGIST_SIDE_TOOL_BAR_CLICK_BY_TAG = "regist_side_tool_bar_click_by_tag";
    public const string SHOW_SIDE_TOOL_BAR_BY_MENU_VO = "SHOW_SIDE_TOOL_BAR_BY_VO";
    public const string TOOL_BAR_PANEL_STOP_UPDATE_GEMS = "tool_bar_panel_stop_update_gems";
    public const string TOOL_BAR_PANEL_RESTORE_GEMS = "tool_bar_panel_update_gems";
    public const string TOOL_BAR_PANEL_CUSTOME_CLICK = "tool_bar_panel_custome_click";
    public const string WORLD_BOSS_FIGHT_CLICK = "world_boss_fight_click";
    public const string WORLD_BOSS_AUTO_BATTLE_UPDATE = "world_boss_auto_battle_update";
}
