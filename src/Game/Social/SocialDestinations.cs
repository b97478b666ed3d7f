namespace Game.Social;

[Destinations]
internal static class SocialDestinations
{
    [GoTo(ApplicationFacade.MSG_SYSMSG_GET)]
    [OpenWith(ApplicationFacade.MSG_SYSMSG_GET)]
    private static void ShowAnnouncements(string? focus) => ProxyManager.GetProxy<GameMessageProxy>()?.getSystemMessage();
}
