namespace Game.Assets;

/// <summary>Fetches the movie that the home screen names, once a run.</summary>
public static class MovieView
{
    private static bool playMovieOnce = true;

    public static void PlayMovie(string movieName)
    {
        if (!playMovieOnce)
            return;
        playMovieOnce = false;
        new ViewObject("MovieDownload", World.Root).Add<DownLoadTest>().Down($"movie/{movieName}.mp4", $"{movieName}.mp4");
    }
}
