using System.Collections;

namespace Game.Assets.Downloads;

/// <summary>Keeps a movie of the content server in the data folder.</summary>
public sealed class DownLoadTest : Component
{
    /// <param name="videoUrl">Below the content server's address.</param>
    /// <param name="saveFileName">By default the video's URL. It comes from a server, so anything but a plain file name is refused.</param>
    public void Down(string videoUrl, string? saveFileName = null, bool overwriteVideo = false)
    {
        string file = string.IsNullOrEmpty(saveFileName) ? videoUrl : saveFileName;
        if (file.IndexOfAny(['/', '\\', ':']) >= 0 || file != Path.GetFileName(file))
        {
            Log.Warning($"A movie can't be kept as \"{file}\"");
            return;
        }

        if (overwriteVideo || !SafeFile.Exists(file))
            StartRoutine(Download(AssetBundlePathHelper.CombinePath(ApplicationVO.cdnUrl ?? "", videoUrl), file));
    }

    private static IEnumerator Download(string url, string file)
    {
        var request = Web.Get(url, DownloadCache.WebOptions);
        yield return request;
        if (request.Error != null || !DiskRoom.HasSpare(DataFolder.Path))
            yield break;

        try
        {
            SafeFile.WriteBytes(file, request.Bytes);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{file} can't be kept: {error.Message}");
        }
    }
}
