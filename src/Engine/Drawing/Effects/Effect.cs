namespace Engine.Drawing.Effects;

/// <summary>What a material's shader does with its textures. Effects keep no state of a single picture.</summary>
internal abstract class Effect
{
    private static readonly Dictionary<string, Effect> Effects = new()
    {
        ["Foil_cover"] = new FoilCover(),
        ["Foil_cover (AlphaClip)"] = new FoilCover(),
        ["Crest"] = new Crest(),
        ["Dissolve"] = new Dissolve(),
        ["Widget/Dissolve"] = new Dissolve(),
        ["DissolveEffect/Dissolve"] = new Dissolve(),
    };

    public static Effect? Find(string shader) => Effects.GetValueOrDefault(shader);

    /// <summary>Draws the material over a box of the widget's space.</summary>
    public abstract void Draw(Painter painter, Material material, Box2 shape, Color tint);
}
