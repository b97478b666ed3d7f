using System.Collections;

namespace Game.Assets.Hotfix;

/// <summary>Fetches hot fixes one after another and shows how far that has got.</summary>
public sealed class HotfixDownloadView : Component
{
    public Label lab_totalSize = null!;
    public Label lab_curSize = null!;
    public Slider slider_download = null!;

    private float curDownloadSize;
    private float totalSizeMB;

    public void HotfixConfigHandler(List<ConfigCell> config)
    {
        curDownloadSize = 0;
        totalSizeMB = HotfixHelper.CalculateAllConfigSizeMB(config);
        lab_totalSize.Text = FormattableString.Invariant($"/ {totalSizeMB} MB");
        ShowProgress();
        DownloadHotfix(config, 0);
    }

    /// <summary>Fetches the files from this one on; after the last the boot goes on.</summary>
    public void DownloadHotfix(List<ConfigCell> _configs, int index)
    {
        if (index < _configs.Count)
            StartRoutine(Download(_configs, index));
        else
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SERVER_TIME_LOADED);
    }

    /// <summary>A file that can't be had is tried again at the next start.</summary>
    private IEnumerator Download(List<ConfigCell> cells, int index)
    {
        var request = DownloadCache.Load(cells[index].Url, cells[index].MD5);
        yield return request;
        request.Bundle?.Unload();
        curDownloadSize += HotfixHelper.ConvertFromByteToMB(cells[index].Size);
        ShowProgress();
        DownloadHotfix(cells, index + 1);
    }

    private void ShowProgress()
    {
        lab_curSize.Text = FormattableString.Invariant($"{curDownloadSize:0.##}");
        slider_download.Value = totalSizeMB > 0 ? curDownloadSize / totalSizeMB : 1;
    }
}
