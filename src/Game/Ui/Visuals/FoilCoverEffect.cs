namespace Game.Ui.Visuals;

/// <summary>The shine of a foiled card: a picture over all of the card, painted by the foil's material.</summary>
public sealed class FoilCoverEffect : Component
{
    private const string GradientPath = "Texture/FoilCardEffect/foil_gradient";
    private const string Switch = "_Switch";

    private Picture? TextureComp;

    /// <summary>Lays a shine over what is under the root now.</summary>
    public static FoilCoverEffect AddFoilCoverEffect(ViewObject root)
    {
        var effect = new ViewObject("FoilEffect") { Layer = root.Layer }.Add<FoilCoverEffect>();
        effect.SetEffect(root);
        return effect;
    }

    /// <summary>Takes all shines off; to call before a new one, and when a card is no longer foiled.</summary>
    public static void DeleteFoilCoverEffect(ViewObject root)
    {
        foreach (var effect in root.GetAll<FoilCoverEffect>())
        {
            effect.Release();
            effect.Object.Destroy();
        }
    }

    public void SetEffect(ViewObject root)
    {
        var card = Bounds.Of(root);
        float nearest = root.GetAll<Widget>().Select(widget => widget.Object.ToSpaceOf(root, Vector3.Zero).Z).DefaultIfEmpty().Min();
        Object.SetParent(root);
        LocalPosition = new Vector3(card.Center, nearest - 0.1f);
        LocalScale = new Vector3(card.Size, 1);
        LocalAngles = Vector3.Zero;
        TextureComp ??= Add<Picture>();
        if (GetInParents<Panel>() is not { } panel)
            return;
        var material = Material.Find(panel.IsClipping ? "Foil_cover (AlphaClip)" : "Foil_cover");
        if (material == null || Resources.Texture(GradientPath) is not { } gradient)
            return;
        material.MainTexture = gradient;
        TextureComp.Material = material;
        SwitchEffect(true);
    }

    public void SwitchEffect(bool on) => SetShaderFloat(Switch, on ? 1 : 0);

    public void SetShaderFloat(string propertyName, float value) => TextureComp?.Material?.SetFloat(propertyName, value);

    public void Release()
    {
        if (TextureComp == null)
            return;
        TextureComp.Material = null;
        TextureComp = null;
    }
}
