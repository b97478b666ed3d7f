using SkiaSharp;

namespace Engine.Text;

/// <summary>The fonts by name; letter case doesn't matter.</summary>
public static class Fonts
{
    private static readonly Dictionary<string, Font> ByName = new(StringComparer.OrdinalIgnoreCase);
    private static Font? standard;

    /// <summary>What labels without a font use: the first one registered, unless set.</summary>
    public static Font Default
    {
        get => standard ??= new Font("System", SKTypeface.Default);
        set => standard = value;
    }

    /// <summary>Adds a font from the bytes of its file.</summary>
    /// <param name="scale">Makes its letters as large as other fonts' at the same size.</param>
    public static Font Register(string name, byte[] bytes, float scale = 1)
    {
        var typeface = SKTypeface.FromData(SKData.CreateCopy(bytes))
            ?? throw new ArgumentException($"{name} is no font file", nameof(bytes));
        var font = new Font(name, typeface, scale);
        ByName[name] = font;
        standard ??= font;
        return font;
    }

    /// <summary>The font of this name, or the default one.</summary>
    public static Font Get(string name) => ByName.GetValueOrDefault(name) ?? Default;
}
