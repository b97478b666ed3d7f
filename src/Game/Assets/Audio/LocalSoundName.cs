namespace Game.Assets.Audio;

/// <summary>The sounds that the program brings with it; all others come from the content server.</summary>
public static class LocalSoundName
{
    private const string Folder = "Sound";

    /// <summary>Their names, letter case included.</summary>
    public static IReadOnlySet<string> LocalSound { get; private set; } = new HashSet<string>();

    public static bool IsLocalSound(string soundName) => LocalSound.Contains(soundName);

    public static SoundClip? Load(string soundName) => Resources.Sound($"{Folder}/{soundName}".ToLowerInvariant());

    /// <summary>Finds out which sounds there are.</summary>
    internal static void Refresh() =>
        LocalSound = Resources.List(Folder).Select(path => path[(path.LastIndexOf('/') + 1)..]).ToHashSet();
}
