namespace Game.Asleep.Widgets.Visuals;

/// <summary>Burns pictures away.</summary>
public static class DissolveShaderUtil
{
    private const string shaderName = "Widget/Dissolve";

    /// <summary>Burns a widget's picture away and calls back when nothing is left.</summary>
    public static void Dissolve(Picture widget, float duration, Action<Picture>? callback = null)
    {
        if (CreateMaterial(widget.Texture) is not { } material)
            return;
        widget.Material = material;
        TweenHelper.To(() => 0, value => material.SetFloat("_Factor", value), 1, duration)
            .Of(widget.Object, nameof(Dissolve))
            .OnDone(() => callback?.Invoke(widget));
    }

    public static Material? CreateMaterial(Texture? mainTexture)
    {
        if (Material.Find(shaderName) is not { } material)
            return null;
        material.MainTexture = mainTexture;
        material.SetColor("_OutDissloveColor", Color.Black);
        material.SetColor("_InnerDissloveColor", Color.Parse("#FF0000"));
        material.SetFloat("_OutFactor", 1.23f);
        material.SetFloat("_InnerFactor", 0.1f);
        return material;
    }
}
