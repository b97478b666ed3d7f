namespace Game.App.Navigation;

/// <summary>
/// What stands around a module besides its menu. True shows it and false takes it away; null leaves it as the module beneath has
/// it, as dialogs do.
/// </summary>
internal sealed record ModuleSurroundings(bool? StaminaBar = false, bool? Chat = false, bool? GuildPanel = null)
{
    private static readonly ModuleSurroundings usual = new();
    private static readonly ModuleSurroundings guildWar = new(Chat: true, GuildPanel: true);
    private static readonly ModuleSurroundings questMap = new(StaminaBar: true, Chat: true, GuildPanel: false);
    private static readonly ModuleSurroundings staminaMatters = new(StaminaBar: true);
    private static readonly ModuleSurroundings dialog = new(StaminaBar: null, Chat: null);

    private static readonly Dictionary<string, ModuleSurroundings> modules = new()
    {
        ["module_home"] = new(Chat: true, GuildPanel: false),
        ["module_offertool"] = new(Chat: true, GuildPanel: false),
        ["module_quest"] = questMap,
        ["module_questing"] = questMap,
        ["module_player_info"] = staminaMatters,
        ["module_boss_show"] = staminaMatters,
        ["module_castle_world_map"] = staminaMatters,
        ["module_castle_marching"] = staminaMatters,
        ["module_guild_main"] = new(GuildPanel: true),
        ["module_gvgBase"] = guildWar,
        ["gvg_building_own"] = guildWar,
        ["gvg_building_opp"] = guildWar,
        ["module_gvg_quest"] = guildWar,
        ["module_world_boss"] = guildWar,
        ["module_gvg_battle_ground"] = new(Chat: true),
        ["module_confirm_dialog"] = dialog,
        ["module_use_item_prompt"] = dialog,
        ["module_castle_enter_state"] = new(StaminaBar: null),
        ["module_setting_signUp"] = dialog,
        ["module_reset_pwd"] = dialog,
        ["module_monthly_card"] = dialog,
        ["module_building_edit"] = new(Chat: null),
    };

    public static ModuleSurroundings Of(string module) => modules.GetValueOrDefault(module, usual);
}
