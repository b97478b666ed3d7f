namespace Game.Guild;

// The crest and its art.
public partial class GuildProxy
{
    public static IReadOnlyList<GDS_CrestStyle> CrestStyle => GDSProxy.Instance.gdsVO?.CrestStyle ?? [];

    public static IReadOnlyList<GDS_CrestEmblem> CrestEmblem => GDSProxy.Instance.gdsVO?.CrestEmblem ?? [];

    public static IReadOnlyList<GDS_CrestColor> CrestColor => GDSProxy.Instance.gdsVO?.CrestColor ?? [];

    /// <param name="failed">Runs when the crest is refused or no answer comes.</param>
    public void editCrest(CrestSetting setting, Action? failed = null) => Ask<GuildVO>(
        "GuildService.editCrest",
        new()
        {
            ["crestStyleId"] = Utils.IntToString(setting.crestStyleId),
            ["crestBaseColor"] = Utils.IntToString(setting.crestBaseColor),
            ["crestPrimaryColor"] = Utils.IntToString(setting.crestPrimaryColor),
            ["crestEmblem"] = Utils.IntToString(setting.crestEmblem),
        },
        reply => ShowOrLeave(reply.status != NoGuild, ApplicationFacade.NOTIFICATION_OPEN_GUILD_MAIN, reply),
        failed);

    /// <summary>Opens the crest editor, after downloading the styles and emblems that are missing.</summary>
    public void CheckCrestRes(GuildVO vo)
    {
        List<OTABundleVO> missing =
        [
            .. CrestStyle.SelectMany(style => MissingArt(style.CrestStyleImageName ?? "", style.Version)),
            .. CrestEmblem.SelectMany(emblem => MissingArt(emblem.CrestImageName ?? "", emblem.Version)),
        ];
        if (missing.Count == 0)
        {
            SendNotification(ApplicationFacade.NOTIFICATION_OPEN_EDIT_CREST, vo);
            return;
        }

        SendNotification(ApplicationFacade.GAME_DOWNLOAD_INGAME_OTA_RESOURCE, missing);
        SendNotification(ApplicationFacade.NOTIFICATION_GET_GUILD_VALUE, vo);
        GuildEditCrestMediator.bBeginDownloadOTA = true;
    }

    private static IEnumerable<OTABundleVO> MissingArt(string image, int version) =>
        new[] { CrestItemCommonBase.GetCrestResURL(image), CrestItemCommonBase.GetSmallCrestResURL(image) }
            .Where(url => !DownloadCache.IsCached(url, version))
            .Select(url => new OTABundleVO { url = url, version = version });
}
