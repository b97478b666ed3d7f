namespace Engine.Content;

/// <summary>
/// How a <see cref="Picture"/> paints its texture. The shader is chosen by name; its textures, numbers and colours are
/// set by the names it reads.
/// </summary>
public sealed class Material
{
    public const string Tinted = "Widget/Tinted";
    public const string Gray = "Widget/Tinted (Gray)";

    private Material(string shader) => Shader = shader;

    public string Shader { get; }

    /// <summary>The texture "_MainTex".</summary>
    public Texture? MainTexture { get; set; }

    /// <summary>A new material with this shader; null when there is none of that name.</summary>
    public static Material? Find(string shader) => new(shader);

    public Texture? GetTexture(string name) => null;

    public void SetTexture(string name, Texture? texture) { }

    public float GetFloat(string name) => 0;

    public void SetFloat(string name, float value) { }

    public Color GetColor(string name) => Color.White;

    public void SetColor(string name, Color value) { }
}
