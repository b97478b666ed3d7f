namespace Game.Guild;

[Destinations]
internal static class GuildDestinations
{
    [GoTo(ApplicationFacade.MODULE_GUILD)]
    private static void Enter()
    {
        int level = GDSProxy.Instance.gdsVO?.ParseFuncUnlockLv("guild") ?? 0;
        if (PlayerInfoProxy.GetPlayerInfo()?.level < level)
            ConfirmationExtension.Tell("error.10323", Utils.IntToString(level));
        else
            GuildProxy.Instance?.getGuild(clearModule: false);
    }
}
