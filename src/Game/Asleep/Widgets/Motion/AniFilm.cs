namespace Game.Asleep.Widgets.Motion;

/// <summary>A sheet of frames that is played from its first one.</summary>
public sealed class AniFilm : UIAnimTexture
{
    public void Play()
    {
        SetActive(true);
        Rewind();
    }
}
