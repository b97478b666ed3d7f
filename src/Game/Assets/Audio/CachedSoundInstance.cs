namespace Game.Assets.Audio;

/// <summary>A slot of the sound banks: one sound that the middleware holds. Times are those of the fixed step's clock.</summary>
public sealed class CachedSoundInstance
{
    /// <summary>The name under which the middleware holds the sound.</summary>
    public string? NameOfGOInScene { get; private set; }

    public Component? SoundComponent { get; private set; }

    public string? SoundFileName { get; private set; }

    public double LastPlayingTime { get; private set; }

    public double LastStopTime { get; private set; }

    /// <summary>When the sound was loaded; 0 for an empty slot.</summary>
    public double CreateTime { get; private set; }

    public bool IsValid => SoundComponent != null && !string.IsNullOrEmpty(NameOfGOInScene) && !string.IsNullOrEmpty(SoundFileName);

    public bool IsPlaying => IsValid && LastPlayingTime > LastStopTime && ISoundMiddleware.Instance?.IsPlaying(SoundComponent!) == true;

    public void OnSoundPlay() => LastPlayingTime = Clock.FixedTime;

    public void OnSoundStop() => LastStopTime = Clock.FixedTime;

    /// <summary>Hands a copy of the sound to the middleware and remembers it.</summary>
    public ViewObject? SetContent(string soundFileName, ViewObject? content)
    {
        if (content == null || ISoundMiddleware.Instance is not { } middleware)
            return null;

        var sounds = content.Copy(middleware.Manager);
        ShowAll(sounds);
        SoundComponent = middleware.GroupOf(sounds);
        string destination = "Audio_" + OTASoundsManager.GetSoundCategoryBySoundFileName(soundFileName);
        middleware.Load(sounds, destination);
        NameOfGOInScene = $"{destination}_{sounds.Name}";
        SoundFileName = soundFileName;
        CreateTime = Clock.FixedTime;
        return sounds;
    }

    /// <summary>Empties the slot and has the middleware let go of the sound.</summary>
    public void Release()
    {
        if (NameOfGOInScene == null || SoundComponent == null)
            return;

        string name = NameOfGOInScene;
        NameOfGOInScene = null;
        SoundComponent = null;
        SoundFileName = null;
        LastPlayingTime = 0;
        LastStopTime = 0;
        CreateTime = 0;
        ISoundMiddleware.Instance?.Unload(name);
    }

    private static void ShowAll(ViewObject sounds)
    {
        sounds.Active = true;
        foreach (var child in sounds.Children)
            ShowAll(child);
    }
}
