using SkiaSharp;

namespace Engine.Drawing;

public partial class Painter
{
    private readonly SKPoint[] bentPlaces = new SKPoint[Bending.Corners];
    private readonly SKPoint[] bentParts = new SKPoint[Bending.Corners];

    /// <summary>Draws a texture over a box of the widget's space, with its upper part bent.</summary>
    internal void DrawBent(Texture texture, Box2 shape, in Bending bending, in PictureStyle style, Color tint)
    {
        if (!TryMeasure(texture.Data, shape, style, Color.White, out var box, out _, out var unscaled))
            return;
        Enter(shape);
        // The copy that it also has while it stands still, or it would be made twice.
        if (CopyMaker.FindOrMake(texture, unscaled with { Look = unscaled.Look & ~CopyLook.Gray }, unscaled) is { } image)
        {
            bending.Bend(box, new SKSize(image.Width, image.Height), bentPlaces, bentParts);
            using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, bentPlaces, bentParts, null);
            using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, CopyMaker.Linear);
            SetPaint(tint.A, style.IsLitUp ? Tints.LitUp : Tints.Find(Tints.Pack(tint), style.IsGray));
            paint.Shader = shader;
            Canvas.DrawVertices(mesh, SKBlendMode.Dst, paint);
            paint.Shader = null;
        }

        Leave();
    }

    /// <summary>The part of the canvas that <see cref="DrawBent"/> touches.</summary>
    internal SKRect CoverOf(Texture texture, Box2 shape, in Bending bending, in PictureStyle style)
    {
        if (!TryMeasure(texture.Data, shape, style, Color.White, out var box, out _, out _))
            return CoverOf(shape);
        bending.Bend(box, default, bentPlaces, bentParts);
        var cover = SKRect.Create(bentPlaces[0], SKSize.Empty);
        foreach (var place in bentPlaces)
            cover.Union(SKRect.Create(place, SKSize.Empty));
        return SKRect.Inflate(IsUpright ? cover : Axes().MapRect(cover), 1, 1);
    }
}
