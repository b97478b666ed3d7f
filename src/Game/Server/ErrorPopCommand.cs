namespace Game.Server;

/// <summary>
/// Tells the player why the server refused, then leads them to where they can go on. Codes without a name come from other servers only.
/// </summary>
[CommandFor(17, ApplicationFacade.RESULT_ERROR_POP)]
public sealed class ErrorPopCommand : SimpleCommand
{
    private static readonly HashSet<string> Battles =
    [
        "PVEService.battle", "GuildService.memberPK", "ArenaService.battle", "GuildService.viewBoss", "GuildService.battle",
        "DragonService.battle",
    ];

    private static readonly HashSet<string> GuildActions =
        ["GuildService.invite", "GuildService.promote", "GuildService.demote", "GuildService.kick"];

    public override void Execute(INotification notification)
    {
        if (notification.Body is not BaseVO reply)
            return;

        if (reply is { code: ServerErrorCode.BP_NOT_ENOUGH, action: "GuildBaseService.getWarGuildBaseInfo" })
        {
            SendNotification(ApplicationFacade.NOTIFICATION_GVGBATTLE_USE_BP);
            return;
        }

        if (reply.code == ServerErrorCode.YOU_NOT_BLONG_GUILD)
        {
            GoHome();
            return;
        }

        new ConfirmationVO(
            Text(reply), "Tip", ConfirmationVO.BUTTON_OK, _ => GoOn(reply), StandsOverDialog(reply)).ShowConfirmView();
    }

    private static string Text(BaseVO reply)
    {
        switch (reply.code)
        {
            case ServerErrorCode.LEADERBOARD_LEVEL_UNREACHED:
                return TextWithLevel(reply.code, ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO?.LeaderboardLimitedLV);
            case ServerErrorCode.BOSS_TOWER_ENTER_LEVEL_INSUFFICIENT when reply.action == "TowerService.getTower":
                return TextWithLevel(reply.code, GDSProxy.Instance.gdsVO?.towerMapUnlockLimit);
            default:
                return ErrorText.OfRefusal(reply.code, reply.exParams?.ToArray() ?? []);
        }
    }

    private static string TextWithLevel(int code, int? level) => level == null ? "" : ErrorText.OfRefusal(code, level);

    /// <summary>Then the screen is dark already.</summary>
    private static bool StandsOverDialog(BaseVO reply) =>
        reply.code is 10083 or 10088 or 10554 or (>= 10040 and <= 10066) || GuildActions.Contains(reply.action ?? "");

    private void GoOn(BaseVO reply)
    {
        if (Battles.Contains(reply.action ?? "") || ServerErrorCode.GetErrorLevel(reply.code) == ErrorLevel.BackHome)
        {
            GoHome();
            return;
        }

        switch (reply.code)
        {
            case 10093 or ServerErrorCode.BP_NOT_ENOUGH or 10104 or ServerErrorCode.FEATURE_CLOSE or ServerErrorCode.AUTO_ENHANCE_CLOSED:
                GoHome();
                break;
            case ServerErrorCode.LEADERBOARD_CLOSED:
                if (ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() != ApplicationFacade.MODULE_HOME)
                    GoHome();
                break;
            case ServerErrorCode.LEADERBOARD_EXPIRED:
                SendNotification(ApplicationFacade.MODULE_GENERAL_LEADERBOARD);
                break;
            default:
                SendNotification(ApplicationFacade.RESULT_ERROR_POP_FINISHED, reply);
                break;
        }
    }

    private void GoHome()
    {
        // The boot leads there by itself.
        if (!LoadingScene.IsInLoadingScreen)
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
    }
}
