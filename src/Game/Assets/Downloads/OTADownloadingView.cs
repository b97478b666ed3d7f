using System.Collections;

namespace Game.Assets.Downloads;

/// <summary>Shows how far the download of a list of bundles has got, over a loading picture.</summary>
[StartupView(53, ApplicationFacade.MODULE_DOWNLOAD_OTA_RESOURCE)]
public sealed class OTADownloadingView : Component
{
    /// <summary>The list fetched at start-up has ended.</summary>
    public const string AC_LAUNCH_OTA_CLOSE = "close";

    /// <summary>A list fetched in play has ended.</summary>
    public const string AC_INGAME_OTA_COMPLETE = "complete";

    /// <summary>Whoever waited for the list has gone on.</summary>
    public const string AC_INGAME_OTA_LEFT = "left";

    public const int AtStart = 0;
    public const int InPlay = 1;

    private const string DefaultAtlas = "UI/OTALoadingBG";
    private const string DefaultPicture = "loading_ota_1";

    public Label msgShow = null!;
    public Slider progress = null!;

    /// <summary>Shown while no loading picture has been downloaded yet, and now and then later.</summary>
    public Sprite comboSpriteBG = null!;

    public OTADownloadingScene OTAScene = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private int downloadingMode;
    private int maxCount;
    private int finishCount;

    /// <summary>Fetches the list, for the start-up or in play.</summary>
    public void SetContent(List<OTABundleVO> list, int mode)
    {
        SetLoadingBG();
        downloadingMode = mode;
        maxCount = Math.Max(1, list.Count);
        finishCount = 0;
        UpdateMsg();
        OTAResourceManager.Instance().BeginDownloadAndCache(list, Take, false);
    }

    protected override void Disabled()
    {
        comboSpriteBG.SpriteName = "";
        AtlasHelper.ReleaseAtlas(DefaultAtlas);
        OTAScene.Release();
        OTAScene.SetActive(false);
    }

    /// <summary>A bundle that failed counts like any other: the game goes on, and its art comes when a screen needs it.</summary>
    private void Take(int report)
    {
        if (report == OTAResourceManager.ListEnded)
        {
            // Another screen may hide this one by now, which would end a routine of its own.
            OTAResourceManager.Instance().StartRoutine(JumpPage());
            return;
        }

        finishCount++;
        UpdateMsg();
    }

    private void UpdateMsg()
    {
        msgShow.Text = $"{DataStr.getString("common.ota.downloading")} {finishCount} / {maxCount}";
        progress.Value = finishCount / (float)maxCount;
    }

    private IEnumerator JumpPage()
    {
        yield return null;
        if (downloadingMode == AtStart)
        {
            actionHandler?.handleAction(AC_LAUNCH_OTA_CLOSE);
            yield break;
        }

        actionHandler?.handleAction(AC_INGAME_OTA_COMPLETE);
        // The request that waited looks again within a frame.
        yield return null;
        yield return null;
        actionHandler?.handleAction(AC_INGAME_OTA_LEFT);
    }

    private void SetLoadingBG()
    {
        LoadingBGConfig[] ready = DownloadCache.IsReady ? [.. (GDSProxy.Instance.gdsVO?.OTALoadingBGsConfig ?? []).Where(IsCached)] : [];
        bool hasScene = ready.Length > 0 && Dice.Shared.Next(10) > 0;
        OTAScene.SetActive(hasScene);
        comboSpriteBG.SetActive(!hasScene);
        if (hasScene)
        {
            var scene = ready[Dice.Shared.Next(ready.Length)];
            OTAScene.SetContent(scene.OTALoadingBGName!, scene.OTALoadingSubtitleKey ?? "", scene.OTALoadingDescKey ?? "");
            return;
        }

        comboSpriteBG.SpriteName = DefaultPicture;
        AtlasHelper.SetAtlas(comboSpriteBG, DefaultAtlas);
    }

    private static bool IsCached(LoadingBGConfig scene) =>
        scene.OTALoadingBGName is { } name
            && DownloadCache.IsCached(OTA_Texture.GetMiscResURL(name), GDSProxy.Instance.GetOTAResVersion(name, OTAResType.Misc));
}
