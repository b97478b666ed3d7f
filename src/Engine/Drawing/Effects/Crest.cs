using System.Numerics;

namespace Engine.Drawing.Effects;

/// <summary>
/// A guild's crest: the base in one colour, the pattern "_MaskTex" over it in the other, and the emblem as it is.
/// "_Alpha" shows it once all its parts are there.
/// </summary>
internal sealed class Crest : Effect
{
    public override void Draw(Painter painter, Material material, Box2 shape, Color tint)
    {
        tint = tint.WithAlpha(tint.A * material.GetFloat("_Alpha"));
        if (tint.A <= 0)
            return;
        var ground = material.GetTexture("_BaseTex");
        DrawPart(painter, material, 0, ground, shape, tint * material.GetColor("_BaseColor"));
        DrawPart(painter, material, 1, material.GetTexture("_MaskTex"), shape, tint * material.GetColor("_MaskColor"));
        if (material.MainTexture is not { } emblem)
            return;
        // An emblem drawn smaller than the base lies in its middle.
        var share = ground == null ? Vector2.One
            : Vector2.Min(Vector2.One, new Vector2((float)emblem.Width / ground.Width, (float)emblem.Height / ground.Height));
        DrawPart(painter, material, 2, emblem, Box2.Around(shape.Center, shape.Size * share), tint);
    }

    private static void DrawPart(Painter painter, Material material, int layer, Texture? part, Box2 shape, Color tint)
    {
        if (part != null)
            painter.DrawPicture(part, shape, default, tint, ref material.LastDrawn[layer]);
    }
}
