namespace Game.App.Boot;

/// <summary>The first scene's loading view, which covers the main scene until the boot is over.</summary>
public interface ILoadingScene
{
    void setPercent(int percent);

    /// <summary>Plays its last animation and goes.</summary>
    void finishLoading();
}
