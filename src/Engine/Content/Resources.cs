namespace Engine.Content;

/// <summary>Built-in resources by path, without extension and whatever the letter case.</summary>
public static class Resources
{
    /// <summary>Makes the sounds that have no file.</summary>
    public static ISoundSource? SoundSource { get; set; }

    public static ViewObject? Template(string path) => null;

    public static SoundClip? Sound(string path) => SoundSource?.Make(path);

    public static IReadOnlyList<string> List(string folder) =>
        [.. (SoundSource?.Names ?? []).Where(path => path.StartsWith(folder + "/", StringComparison.OrdinalIgnoreCase))];
}
