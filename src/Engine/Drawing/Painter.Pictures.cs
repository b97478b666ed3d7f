using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

public sealed partial class Painter
{
    private const int LongestCopy = 4096;
    private const int LongestTile = 1024;

    // A picture on its own pixels needs no sampling; on the CPU that and the missing smoothing make it quick.
    private static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);
    private static readonly SKSamplingOptions Smaller = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    private static readonly SKSamplingOptions Larger = new(SKCubicResampler.Mitchell);

    private readonly SKPaint copyPaint = new();
    private Widget current = null!;

    /// <summary>Something was drawn quickly that a second drawing would draw better.</summary>
    internal bool WantsRefining { get; set; }

    private SKSamplingOptions Stretched => IsOnGpu ? Smaller : Linear;

    /// <summary>
    /// Draws a texture over a box of the widget's space, with its shadow around it. Pictures that keep their size and
    /// colour are copied at just that size and colour; those on the move are stretched until they rest.
    /// </summary>
    /// <param name="last">How the caller's picture was drawn last time; it only keeps that for the painter.</param>
    internal void DrawPicture(Texture texture, Box2 shape, in PictureStyle style, Color tint, ref CopyKey last)
    {
        (float axisX, float axisY) = AxisLengths();
        Vector3 size = current.LocalScale;
        if (axisX <= 0 || axisY <= 0 || size.X == 0 || size.Y == 0 || shape.IsEmpty)
            return;
        var unit = new Vector2(axisX / MathF.Abs(size.X), axisY / MathF.Abs(size.Y));
        SKRect box = Whole(Enter(shape), texture.Data, style, unit);
        SKRectI pixels = SKRectI.Round(box);
        if (pixels is { Width: > 0, Height: > 0 })
        {
            var key = new CopyKey(pixels.Width, pixels.Height, (int)MathF.Round(MathF.Max(unit.X, unit.Y) * 256), style.Look, Tints.Pack(tint));
            CopyKey wanted = IsOnGpu ? key with { Look = key.Look & ~CopyLook.Gray, Tint = CopyKey.NoTint } : key;
            SKImage? copy = texture.Find(wanted);
            if (copy == null && IsAtRest(last, key, unit))
            {
                if (last != default && last.Tint != key.Tint)
                    wanted = wanted with { Tint = CopyKey.NoTint };
                copy = FindOrMake(texture, wanted, style);
            }

            last = key;
            if (copy != null)
            {
                SetPaint(tint.A, Tints.Find(wanted.Tint == key.Tint ? CopyKey.NoTint : key.Tint, wanted.Look != key.Look));
                if (IsUpright)
                    Canvas.DrawImage(copy, pixels.Left, pixels.Top, Exact, paint);
                else
                    Canvas.DrawImage(copy, box, Stretched, paint);
            }
            else if (texture.Natural is { } natural)
            {
                SetPaint(tint.A, Tints.Find(key.Tint, style.IsGray));
                Fill(Canvas, natural, texture.Data, box, style, MathF.Max(unit.X, unit.Y), Stretched, paint);
                WantsRefining = true;
            }
        }

        Leave();
    }

    /// <summary>
    /// Draws a part of a texture over a box: <paramref name="uv"/> counts in whole textures from the bottom left, and
    /// beyond 0 to 1 the texture repeats.
    /// </summary>
    internal void DrawPart(Texture texture, Box2 shape, Box2 uv, in PictureStyle style, Color tint, ref CopyKey last)
    {
        SKRect box = Enter(shape);
        float width = box.Width / uv.Width;
        float height = box.Height / uv.Height;
        if (!box.IsEmpty && float.IsFinite(width) && float.IsFinite(height) && FindTile(texture, width, height, style, ref last) is { } image)
        {
            bool isExact = IsUpright && image.Width == width && image.Height == height;
            float left = box.Left - uv.Left * width;
            float bottom = box.Bottom + uv.Bottom * height;
            if (isExact)
            {
                left = MathF.Round(left);
                bottom = MathF.Round(bottom);
            }

            SetPaint(tint.A, Tints.Find(Tints.Pack(tint), style.IsGray));
            Canvas.ClipRect(IsUpright ? SKRectI.Round(box) : box);
            for (int row = (int)MathF.Floor(uv.Bottom); row < uv.Top; row++)
            {
                for (int column = (int)MathF.Floor(uv.Left); column < uv.Right; column++)
                {
                    SKRect tile = SKRect.Create(left + column * width, bottom - (row + 1) * height, width, height);
                    Canvas.DrawImage(image, tile, isExact ? Exact : Stretched, paint);
                }
            }
        }

        Leave();
    }

    /// <summary>Until <see cref="Leave"/> only what lies in this box of the widget's space is drawn.</summary>
    internal void Clip(Box2 box)
    {
        SKMatrix before = Canvas.TotalMatrix;
        SKRect area = Enter(box);
        Canvas.ClipRect(IsUpright ? SKRectI.Round(area) : area);
        Canvas.SetMatrix(before);
    }

    /// <summary>The same for any shape.</summary>
    internal void Clip(SKPath shape)
    {
        SKMatrix before = Canvas.TotalMatrix;
        Canvas.Save();
        Canvas.Concat(Place);
        Canvas.ClipPath(shape, antialias: true);
        Canvas.SetMatrix(before);
    }

    /// <summary>The shape with what the picture has around it.</summary>
    private static SKRect Whole(SKRect box, SpriteData data, in PictureStyle style, Vector2 unit)
    {
        Edges padding = data.Padding;
        if (!padding.IsNone)
        {
            float left = style.IsMirrored ? padding.Right : padding.Left;
            float right = style.IsMirrored ? padding.Left : padding.Right;
            box = new SKRect(
                box.Left - left * unit.X, box.Top - padding.Top * unit.Y,
                box.Right + right * unit.X, box.Bottom + padding.Bottom * unit.Y);
        }

        return style.Kind == SpriteKind.Tiled ? Slices.Outer(box, data.Border, MathF.Max(unit.X, unit.Y), style.Pivot) : box;
    }

    /// <summary>
    /// Whether a copy of this size is worth making: it was asked for last time too, or for the first time by a widget
    /// that no container is scaling just now.
    /// </summary>
    private bool IsAtRest(in CopyKey last, in CopyKey key, Vector2 unit)
    {
        if (key.Width > LongestCopy || key.Height > LongestCopy)
            return false;
        if (last != default)
            return last with { Tint = 0 } == key with { Tint = 0 };
        float tolerance = PixelsPerUnit * 0.004f;
        return MathF.Abs(unit.X - PixelsPerUnit) < tolerance && MathF.Abs(unit.Y - PixelsPerUnit) < tolerance;
    }

    // Repeated textures are worth a copy of their own size; a cell of a sheet is cut out of the sheet as it is.
    private SKImage? FindTile(Texture texture, float width, float height, in PictureStyle style, ref CopyKey last)
    {
        var key = new CopyKey((int)MathF.Round(width), (int)MathF.Round(height), 256, CopyLook.Plain, CopyKey.NoTint);
        bool isCopied = key == last && key is { Width: > 0 and <= LongestTile, Height: > 0 and <= LongestTile };
        last = key;
        return isCopied ? FindOrMake(texture, key, style with { IsGray = false }) : texture.Natural;
    }

    private SKImage? FindOrMake(Texture texture, in CopyKey key, in PictureStyle style)
    {
        if (texture.Find(key) is { } found)
            return found;
        CopyKey plain = key with { Tint = CopyKey.NoTint, Look = key.Look & CopyLook.Tiled };
        if (key == plain)
            return MakePlain(texture, key, style);
        if (FindOrMake(texture, plain, style) is not { } image)
            return null;

        using SKSurface surface = MakeSurface(key);
        SKCanvas canvas = surface.Canvas;
        if (key.Look.HasFlag(CopyLook.Mirrored))
            canvas.Scale(-1, 1, key.Width / 2f, 0);
        copyPaint.ColorFilter = Tints.Find(key.Tint, key.Look.HasFlag(CopyLook.Gray));
        canvas.DrawImage(image, 0, 0, Exact, copyPaint);
        copyPaint.ColorFilter = null;
        if (key.Look.HasFlag(CopyLook.Open))
        {
            Edges border = texture.Data.Border * (key.Unit / 256f);
            canvas.ClipRect(new SKRect(border.Left, border.Top, key.Width - border.Right, key.Height - border.Bottom));
            canvas.Clear();
        }

        return texture.Keep(key, surface.Snapshot());
    }

    private SKImage? MakePlain(Texture texture, in CopyKey key, in PictureStyle style)
    {
        SpriteData data = texture.Data;
        float unit = key.Unit / 256f;
        if (style.Kind != SpriteKind.Tiled)
        {
            if (key.Width == data.Width && key.Height == data.Height && key.Unit == 256)
                return texture.Natural;
            if (texture.DrawAt(key.Width, key.Height, unit) is { } drawn)
                return texture.Keep(key, drawn);
        }

        SKImage? source = texture.Natural;
        SKSamplingOptions sampling = key.Width < data.Width || key.Height < data.Height ? Smaller : Larger;
        if (style.Kind == SpriteKind.Tiled)
        {
            // Tiles that were resampled one by one would show their seams.
            source = FindOrMake(texture, new CopyKey(Scaled(data.Width, unit), Scaled(data.Height, unit), key.Unit, CopyLook.Plain, CopyKey.NoTint), default);
            sampling = Exact;
        }

        if (source == null)
            return null;
        using SKSurface surface = MakeSurface(key);
        var plain = new PictureStyle(style.Kind, Pivot.TopLeft);
        Fill(surface.Canvas, source, data, new SKRect(0, 0, key.Width, key.Height), plain, unit, sampling, copyPaint);
        return texture.Keep(key, surface.Snapshot());
    }

    private static int Scaled(int length, float unit) => Math.Max((int)MathF.Round(length * unit), 1);

    private static void Fill(SKCanvas canvas, SKImage image, SpriteData data, SKRect box, in PictureStyle style, float unit, SKSamplingOptions sampling, SKPaint paint)
    {
        if (style.IsMirrored)
            canvas.Scale(-1, 1, box.MidX, 0);
        if (style.Kind != SpriteKind.Tiled && data.Border.IsNone)
        {
            canvas.DrawImage(image, box, sampling, paint);
            return;
        }

        // A part cut out of a sheet may be finer than the sprite that it stands for.
        float density = (float)image.Width / data.Width;
        var slices = new Slices(image, data.Border * density, unit / density, style.IsOpen, sampling, paint);
        if (style.Kind == SpriteKind.Tiled)
            slices.Tile(canvas, box);
        else
            slices.Stretch(canvas, box);
    }

    private static SKSurface MakeSurface(in CopyKey key) =>
        SKSurface.Create(new SKImageInfo(key.Width, key.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
}
