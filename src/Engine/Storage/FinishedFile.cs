namespace Engine.Storage;

/// <summary>A file that was just written beside the place where it belongs.</summary>
public static class FinishedFile
{
    private const int MostTries = 10;

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(20);

    /// <summary>
    /// Moves it there, over what the place held. On Windows nobody can do that for the moment in which a virus scanner or the search
    /// index has either of them open, and they look into all that is written.
    /// </summary>
    public static void Move(string file, string place, bool overwrite = true)
    {
        for (int tries = 1; ; tries++)
        {
            try
            {
                File.Move(file, place, overwrite);
                return;
            }
            catch (Exception refusal) when (OperatingSystem.IsWindows() && tries < MostTries && refusal is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(Pause);
            }
        }
    }
}
