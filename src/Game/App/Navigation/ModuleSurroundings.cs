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
        [ApplicationFacade.MODULE_HOME] = new(Chat: true, GuildPanel: false),
        [ApplicationFacade.MODULE_OFFERTOOL] = new(Chat: true, GuildPanel: false),
        [ApplicationFacade.MODULE_QUEST] = QuestMap,
        [ApplicationFacade.MODULE_QUESTING] = QuestMap,
        [ApplicationFacade.MODULE_PLAYER_INFO] = StaminaMatters,
        [ApplicationFacade.MODULE_BOSS_SHOW] = StaminaMatters,
        [ApplicationFacade.MODULE_CASTLE_WORLD_MAP] = StaminaMatters,
        [ApplicationFacade.MODULE_CASTLE_MARCHING] = StaminaMatters,
        [ApplicationFacade.MODULE_GUILD_MAIN] = new(GuildPanel: true),
        [ApplicationFacade.MODULE_GVG_BASE] = GuildWar,
        [ApplicationFacade.MODULE_BUILDING_OWN] = GuildWar,
        [ApplicationFacade.MODULE_BUILDING_OPP] = GuildWar,
        [ApplicationFacade.MODULE_GVG_QUEST] = GuildWar,
        [ApplicationFacade.MODULE_WORLD_BOSS] = GuildWar,
        [ApplicationFacade.MODULE_GVG_BATTLE_GROUND] = new(Chat: true),
        [ApplicationFacade.MODULE_CONFIRM_DIALOG] = Dialog,
        [ApplicationFacade.MODULE_USE_ITEM_PROMPT] = Dialog,
        [ApplicationFacade.MODULE_CASTLE_ENTER_STATE] = new(StaminaBar: null),
        [ApplicationFacade.MODULE_SETTINGSIGNUP] = Dialog,
        [ApplicationFacade.MODULE_RESET_PWD] = Dialog,
        [ApplicationFacade.MODULE_MONTHLY_CARD] = Dialog,
        [ApplicationFacade.MODULE_BUILDING_EDIT] = new(Chat: null),
    };

    public static ModuleSurroundings Of(string module) => Modules.GetValueOrDefault(module, Usual);
}
