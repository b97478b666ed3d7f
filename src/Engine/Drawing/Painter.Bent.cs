using SkiaSharp;

namespace Engine.Drawing;

public sealed partial class Painter
{
    /// <summary>Draws a texture over a box of the widget's space, with its upper part bent.</summary>
    internal void DrawBent(Texture texture, Box2 shape, in Bending bending, in PictureStyle style, Color tint)
    {
        SKRect box = Enter(shape);
        if (!box.IsEmpty && texture.Natural is { } image)
        {
            (SKPoint[] places, SKPoint[] parts) = bending.Bend(box, new SKSize(image.Width, image.Height));
            using SKVertices mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, places, parts, null);
            using SKShader shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, CopyMaker.Linear);
            SetPaint(tint.A, style.IsLitUp ? Tints.LitUp : Tints.Find(Tints.Pack(tint), style.IsGray));
            paint.Shader = shader;
            Canvas.DrawVertices(mesh, SKBlendMode.Dst, paint);
            paint.Shader = null;
        }

        Leave();
    }

    /// <summary>The part of the canvas that <see cref="DrawBent"/> touches.</summary>
    internal SKRect CoverOf(Box2 shape, in Bending bending)
    {
        SKRect box = Place.MapRect(new SKRect(shape.Left, shape.Bottom, shape.Right, shape.Top));
        SKRect cover = box;
        foreach (SKPoint place in bending.Bend(box, new SKSize(1, 1)).Places)
            cover.Union(SKRect.Create(place, SKSize.Empty));
        return SKRect.Inflate(cover, 1, 1);
    }
}
