namespace Engine.Sound;

/// <summary>Stands in where nothing can be heard: sounds take their time by the engine's clock.</summary>
public sealed class SilentDevice : ISoundDevice
{
    private double owed;

    public void Step(float seconds)
    {
        owed += (double)seconds * SoundClip.Rate;
        int frames = (int)owed;
        owed -= frames;
        Mixer.Skip(frames);
    }
}
