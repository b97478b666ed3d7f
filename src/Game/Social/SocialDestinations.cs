namespace Game.Social;

[Destinations]
internal static class SocialDestinations
{
    private const int AttachmentsTab = 5;

    [GoTo(ApplicationFacade.MSG_SYSMSG_GET)]
    [OpenWith(ApplicationFacade.MSG_SYSMSG_GET)]
    private static void ShowAnnouncements(string? focus) => ProxyManager.GetProxy<GameMessageProxy>()?.getSystemMessage();

    [OpenWith(ApplicationFacade.MODULE_INBOX)]
    private static void OpenInbox(string? parameter) => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_INBOX, AttachmentsTab);
}
