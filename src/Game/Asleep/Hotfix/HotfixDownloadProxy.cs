namespace Game.Asleep.Hotfix;

/// <summary>Knows which hot fixes there are.</summary>
public sealed class HotfixDownloadProxy() : Proxy(nameof(HotfixDownloadProxy))
{
    /// <summary>No server has a list, which is the same as an empty one: the boot must go on.</summary>
    public void DownloadConfig() => ConfigFileHandler("");

    /// <summary>Takes a list with a file in each line. One that can't be read doesn't spoil the others.</summary>
    public void ConfigFileHandler(string _ab)
    {
        string[] lines = _ab.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        var cells = new List<ConfigCell>();
        for (int i = 0; i < lines.Length; i++)
        {
            try
            {
                if (ConvertConfigCellData(lines[i]) is { } cell)
                    cells.Add(cell);
            }
            catch (FormatException)
            {
                VDebug.Info($"index is {i}");
                VDebug.Info(lines[i]);
            }
        }

        HotfixCellsHandler(cells);
    }

    /// <summary>How a line is written has yet to be agreed with a server, so there is nothing in it.</summary>
    public ConfigCell? ConvertConfigCellData(string str) => null;

    public void HotfixCellsHandler(List<ConfigCell> allCells) =>
        SendNotification(ApplicationConstants.HOTFIX_CONFIG_DOWNLOAD_FINISHED, allCells);
}
