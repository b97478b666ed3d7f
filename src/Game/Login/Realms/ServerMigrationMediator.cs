namespace Game.Login.Realms;

/// <summary>
/// Realms merge, and a player with heroes in several of them keeps one. The gems of the others are paid back, up to a limit.
/// </summary>
[StartupMediator(136, ApplicationFacade.MODULE_SERVER_MIGRATION)]
public sealed class ServerMigrationMediator(ServerMigrationView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "ServerMigrationMediator";

    private TrackVO mInnerData = new();

    private List<ServerMigrationItemVO> Heroes => mInnerData.selectPlayers ?? [];

    public override string GetModuleName() => ApplicationFacade.MODULE_SERVER_MIGRATION;

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");

    /// <summary>The gems of the heroes that are given up.</summary>
    public static int PayBack(IEnumerable<ServerMigrationItemVO> heroes, int keptWorld, int most)
    {
        long gems = heroes.Where(hero => hero.world != keptWorld).Sum(hero => (long)hero.gems);
        return (int)Math.Min(gems, most);
    }

    [Hears(ApplicationFacade.MODULE_SERVER_MIGRATION)]
    private void Open(TrackVO merge)
    {
        mInnerData = merge;
        view.SetContent(Heroes);
        if (!isPeek)
            Push();
    }

    [Hears(ApplicationFacade.MODULE_SERVER_MIGRATION_HELP)]
    private void ShowHelp() => MainContainer.instance?.ShowForceServerMigration(mInnerData.tarWorldId, _ => { });

    [Hears(ApplicationFacade.MODULE_SERVER_MIGRATION_CONFIRM)]
    private void Confirm()
    {
        if (view.selected is { } chosen)
            Confirm(chosen);
    }

    private void Confirm(ServerMigrationItemVO chosen)
    {
        int target = mInnerData.tarWorldId;
        bool losesGuild = chosen.world != target && Heroes.Find(hero => hero.world == target) is { isGuildLeader: > 0 };
        if (losesGuild)
            Ask(DataStr.getString("datamigration.window.07", RealmInfo.GetWorldName(target)), () => AskForPayBack(chosen));
        else
            AskForPayBack(chosen);
    }

    private void AskForPayBack(ServerMigrationItemVO chosen) => Ask(
        DataStr.getString("datamigration.window.04", chosen.name, PayBack(Heroes, chosen.world, mInnerData.payGemsLeft)),
        () => appProxy?.ForceTransToNewWorld(chosen.world));

    private static void Ask(string question, Action yes) =>
        new ConfirmationVO(question, "", ConfirmationVO.BUTTON_OK_CANCEL).SetOkClickHandler(yes).ShowConfirmView();
}
