namespace Game.App.Navigation;

/// <summary>
/// What stands around a module besides its menu. True shows it and false takes it away; null leaves it as the module beneath has
/// it, as dialogs do.
/// </summary>
internal sealed record ModuleSurroundings(bool? StaminaBar = false, bool? Chat = false, bool? GuildPanel = null)
{
    private static readonly ModuleSurroundings Usual = new();
    private static readonly ModuleSurroundings GuildWar = new(Chat: true, GuildPanel: true);
    private static readonly ModuleSurroundings QuestMap = new(StaminaBar: true, Chat: true, GuildPanel: false);
    private static readonly ModuleSurroundings StaminaMatters = new(StaminaBar: true);
    private static readonly ModuleSurroundings Dialog = new(StaminaBar: null, Chat: null);

    private static readonly Dictionary<string, ModuleSurroundings> Modules = new()
    {
        ["module_home"] = new(Chat: true, GuildPanel: false),
        ["module_offertool"] = new(Chat: true, GuildPanel: false),
        ["module_quest"] = QuestMap,
        ["module_questing"] = QuestMap,
        ["module_player_info"] = StaminaMatters,
        ["module_boss_show"] = StaminaMatters,
        ["module_castle_world_map"] = StaminaMatters,
        ["module_castle_marching"] = StaminaMatters,
        ["module_guild_main"] = new(GuildPanel: true),
        ["module_gvgBase"] = GuildWar,
        ["gvg_building_own"] = GuildWar,
        ["gvg_building_opp"] = GuildWar,
        ["module_gvg_quest"] = GuildWar,
        ["module_world_boss"] = GuildWar,
        ["module_gvg_battle_ground"] = new(Chat: true),
        ["module_confirm_dialog"] = Dialog,
        ["module_use_item_prompt"] = Dialog,
        ["module_castle_enter_state"] = new(StaminaBar: null),
        ["module_setting_signUp"] = Dialog,
        ["module_reset_pwd"] = Dialog,
        ["module_monthly_card"] = Dialog,
        ["module_building_edit"] = new(Chat: null),
    };

    public static ModuleSurroundings Of(string module) => Modules.GetValueOrDefault(module, Usual);
}
