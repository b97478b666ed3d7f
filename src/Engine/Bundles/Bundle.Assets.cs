using System.Text;

namespace Engine.Bundles;

public partial class Bundle
{
    private readonly Dictionary<string, object?> assets = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>A picture of the bundle, which may be discarded with it.</summary>
    public Texture? Texture(string? name) => Load(name) as Texture;

    public SoundClip? Sound(string? name) => Load(name) as SoundClip;

    public string? Text(string? name) => Load(name) as string;

    /// <summary>A template to copy. Its pictures and sounds are those of the bundle, then the built-in ones.</summary>
    public ViewObject? Template(string? name) => Load(name) as ViewObject;

    /// <summary>
    /// The asset as what its kind says: a texture, a sound, a text or a template, made once for all who ask. None when the
    /// bundle lacks it or its content is no such thing.
    /// </summary>
    public object? Load(string? name)
    {
        if (name == null || Read(name) is not { } bytes)
            return null;
        if (!assets.TryGetValue(name, out object? asset))
            assets[name] = asset = Make(name, bytes);
        return asset;
    }

    private ViewObject? MakeTemplate(string name, string xml)
    {
        var problems = new List<ViewProblem>();
        var template = ViewReader.Read(name, xml, problems, FindOwn);
        foreach (var problem in problems)
            Log.Error(problem.ToString());
        return template;
    }

    private static SoundClip? MakeSound(string name, byte[] file)
    {
        try
        {
            return WaveFile.Read(name, file);
        }
        catch (InvalidDataException exception)
        {
            Log.Warning(exception.Message);
            return null;
        }
    }

    private object? Make(string name, byte[] bytes) => KindOf(name) switch
    {
        AssetKind.Picture => Engine.Content.Texture.FromBytes(name, bytes),
        AssetKind.Sound => MakeSound(name, bytes),
        AssetKind.Text => Encoding.UTF8.GetString(bytes),
        AssetKind.View => MakeTemplate(name, Encoding.UTF8.GetString(bytes)),
        _ => null,
    };

    private object? FindOwn(Type type, string name) => KindOf(name) switch
    {
        AssetKind.Picture when type == typeof(Texture) => Texture(name),
        AssetKind.Sound when type == typeof(SoundClip) => Sound(name),
        _ => null,
    };
}
