namespace Game.Guild;

[Destinations]
internal static class GuildDestinations
{
    [GoTo(ApplicationFacade.MODULE_GUILD)]
    private static void Enter()
    {
        int level = GDSProxy.Instance.gdsVO?.ParseFuncUnlockLv("guild") ?? 0;
        if (PlayerInfoProxy.GetPlayerInfo()?.level < level)
            new ConfirmationVO(DataStr.getString("error.10323", level), "Tip", ConfirmationVO.BUTTON_OK).ShowConfirmView();
        else
            GuildProxy.Instance?.getGuild(clearModule: false);
    }
}
