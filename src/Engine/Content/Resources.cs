using System.Diagnostics.CodeAnalysis;

namespace Engine.Content;

/// <summary>
/// What the program brings with it, found by path without extension in all folders named "Resources". Letter case is
/// ignored. What has no file, the picture and sound sources may make.
/// </summary>
public static class Resources
{
    private static readonly string[] PictureKinds = [".png", ".jpg", ".webp"];
    private static readonly List<string> InUse = [.. ResourceIndex.StandardFolders()];
    private static readonly Dictionary<string, Cached<ViewObject>> Templates = new(StringComparer.OrdinalIgnoreCase);
    private static readonly Dictionary<string, Cached<Texture>> Textures = new(StringComparer.OrdinalIgnoreCase);
    private static readonly Dictionary<string, Cached<SoundClip>> Sounds = new(StringComparer.OrdinalIgnoreCase);

    private static ResourceIndex? index;
    private static ISoundSource? soundSource;
    private static Dictionary<string, string> soundNames = [];
    private static int templateWidth;

    /// <summary>Makes the sounds that have no file.</summary>
    public static ISoundSource? SoundSource
    {
        get => soundSource;
        set
        {
            soundSource = value;
            soundNames = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
            foreach (string name in value?.Names ?? [])
                soundNames[name] = name;
            Sounds.Clear();
        }
    }

    /// <summary>All folders in use, those whose files win last.</summary>
    public static IReadOnlyList<string> Folders => InUse;

    internal static ResourceIndex Index => index ??= new ResourceIndex(Folders);

    /// <summary>Whether there is a file of this path, whatever its kind, or a picture or sound that was really made.</summary>
    public static bool Has(string path) => Find(path) != null || soundNames.ContainsKey(path) || Pictures.Has(path);

    public static Texture? Texture(string path) => Load(Textures, path, static p =>
        Find(p)?.OfKind(PictureKinds) is { } file
            ? Content.Texture.FromBytes(file.Path, File.ReadAllBytes(file.FullPath))
            : Pictures.Find(p));

    public static SoundClip? Sound(string path) => Load(Sounds, path, static p =>
        Find(p)?.OfKind(".wav") is { } file
            ? WaveFile.Read(System.IO.Path.GetFileName(file.Path), File.ReadAllBytes(file.FullPath))
            : soundNames.TryGetValue(p, out string? name) ? soundSource!.Make(name) : null);

    public static string? Text(string path) => Find(path) is { } file
        ? File.ReadAllText((file.OfKind(".txt", ".json", ".csv", ".lua") ?? file).FullPath)
        : null;

    /// <summary>The template that a view file makes. It is read once; copy it, don't change it.</summary>
    public static ViewObject? Template(string path)
    {
        // What hangs on the screen's edges was placed for the width of that time.
        if (templateWidth != Screen.Width)
            Templates.Clear();
        templateWidth = Screen.Width;
        return Load(Templates, path, static p => ViewReader.ReadTemplate(p, template => Templates[p] = new Cached<ViewObject>(template)));
    }

    /// <summary>
    /// A copy of a view file's template, in its own place and without a parent yet. For views that are made once: the template
    /// doesn't stay for it.
    /// </summary>
    public static ViewObject? View(string path)
    {
        if (!Templates.ContainsKey(path) && KeptViews.Find(path) is { } kept)
            return kept;
        if (Template(path) is not { } template)
            return null;
        var view = template.CopyInPlace(null);
        Templates[path].Loosen();
        return view;
    }

    /// <summary>The component of this class on the template's root.</summary>
    public static T? Template<T>(string path) where T : class => Template(path)?.Get<T>();

    /// <summary>The paths of all files and sounds directly in a folder, in the order of the alphabet.</summary>
    public static IReadOnlyList<string> List(string folder)
    {
        string start = folder.TrimEnd('/') + "/";
        return Index.All.Select(file => file.Path).Concat(soundNames.Values)
            .Where(path => path.StartsWith(start, StringComparison.OrdinalIgnoreCase) && !path.AsSpan(start.Length).Contains('/'))
            .Distinct(StringComparer.OrdinalIgnoreCase)
            .Order(StringComparer.OrdinalIgnoreCase)
            .ToList();
    }

    /// <summary>Forgets what was loaded from a path; the next request reads it again.</summary>
    public static void Unload(string path)
    {
        Templates.Remove(path);
        Sounds.Remove(path);
        ViewFiles.Forget(path);
        if (Textures.TryGetValue(path, out var texture))
            texture.Value?.Unload();
    }

    /// <summary>Lets go of all that nothing in the game holds any more.</summary>
    public static void UnloadUnused()
    {
        ViewFiles.ForgetAll();
        Loosen(Templates);
        Loosen(Textures);
        Loosen(Sounds);
    }

    /// <summary>Adds a folder whose files are found before those known so far.</summary>
    public static void AddFolder(string path)
    {
        InUse.Add(System.IO.Path.GetFullPath(path));
        Reload();
    }

    public static void RemoveFolder(string path)
    {
        InUse.Remove(System.IO.Path.GetFullPath(path));
        Reload();
    }

    /// <summary>Looks through the folders again and forgets all that was loaded, for tools that show changed files.</summary>
    public static void Reload()
    {
        index = null;
        KeptViews.Close();
        Templates.Clear();
        Textures.Clear();
        Sounds.Clear();
        ViewFiles.ForgetAll();
        Looks.Forget();
    }

    internal static void ForgetTextures() => Textures.Clear();

    internal static ResourceFile? Find(string path) => Index.Find(path);

    private static T? Load<T>(Dictionary<string, Cached<T>> known, string path, Func<string, T?> read) where T : class
    {
        if (string.IsNullOrEmpty(path))
            return null;
        if (known.TryGetValue(path, out var cached) && cached.TryGet(out var value))
            return value;
        value = read(path);
        known[path] = new Cached<T>(value);
        return value;
    }

    private static void Loosen<T>(Dictionary<string, Cached<T>> known) where T : class
    {
        foreach (var cached in known.Values)
            cached.Loosen();
    }

    /// <summary>Something loaded, or the knowledge that there is nothing; once loose it lives as long as others hold it.</summary>
    private sealed class Cached<T>(T? value) where T : class
    {
        private readonly WeakReference<T?> loose = new(value);
        private readonly bool isNothing = value == null;
        private T? held = value;

        public T? Value => TryGet(out var value) ? value : null;

        public bool TryGet([MaybeNullWhen(false)] out T? value)
        {
            value = held;
            if (value != null || isNothing)
                return true;
            if (!loose.TryGetTarget(out value))
                return false;
            held = value;
            return true;
        }

        public void Loosen() => held = null;
    }
}
