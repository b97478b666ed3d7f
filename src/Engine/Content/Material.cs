namespace Engine.Content;

/// <summary>
/// How a <see cref="Picture"/> paints its texture. The shader is chosen by name; its textures, numbers and colours are
/// set by the names it reads.
/// </summary>
public sealed class Material
{
    public const string Tinted = "Widget/Tinted";
    public const string Gray = "Widget/Tinted (Gray)";

    private const string MainName = "_MainTex";

    private readonly Dictionary<string, Texture?> textures = [];
    private readonly Dictionary<string, float> numbers = [];
    private readonly Dictionary<string, Color> colors = [];

    private Material(string shader, Effect? effect)
    {
        Shader = shader;
        Effect = effect;
    }

    public string Shader { get; }

    public bool IsGray => Shader.Contains("(Gray)", StringComparison.Ordinal);

    /// <summary>The texture "_MainTex".</summary>
    public Texture? MainTexture
    {
        get => GetTexture(MainName);
        set => SetTexture(MainName, value);
    }

    /// <summary>None for plain painting.</summary>
    internal Effect? Effect { get; }

    /// <summary>For effects that lay several textures over each other: how each was drawn last.</summary>
    internal DrawnBefore[] LastDrawn { get; } = new DrawnBefore[3];

    /// <summary>A new material with this shader; null when there is none of that name.</summary>
    public static Material? Find(string shader)
    {
        if (shader is Tinted or Gray)
            return new Material(shader, null);
        return Effect.Find(shader) is { } effect ? new Material(shader, effect) : null;
    }

    public Texture? GetTexture(string name) => textures.GetValueOrDefault(name);

    public void SetTexture(string name, Texture? texture) => Set(textures, name, texture);

    /// <summary>0 when it was never set.</summary>
    public float GetFloat(string name) => numbers.GetValueOrDefault(name);

    public void SetFloat(string name, float value) => Set(numbers, name, value);

    /// <summary>White when it was never set.</summary>
    public Color GetColor(string name) => colors.GetValueOrDefault(name, Color.White);

    public void SetColor(string name, Color value) => Set(colors, name, value);

    public override string ToString() => Shader;

    private void Set<T>(Dictionary<string, T> settings, string name, T value)
    {
        if (settings.TryGetValue(name, out var old) && EqualityComparer<T>.Default.Equals(old, value))
            return;
        settings[name] = value;
        Display.Mark();
    }
}
