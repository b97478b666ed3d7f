using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

public partial class Painter
{
    private const int LongestTile = 1024;

    private Widget current = null!;

    /// <summary>Something was drawn quickly that a second drawing would draw better.</summary>
    internal bool WantsRefining { get; set; }

    private SKSamplingOptions Stretched => IsOnGpu ? CopyMaker.Smaller : CopyMaker.Linear;

    /// <summary>
    /// Draws a texture over a box of the widget's space, with its shadow around it. Pictures that keep their size and
    /// colour are copied at just that size and colour; those on the move are stretched until they rest.
    /// </summary>
    internal void DrawPicture(Texture texture, Box2 shape, in PictureStyle style, Color tint, ref DrawnBefore before) =>
        DrawPart(texture, shape, Box2.Unit, style, tint, ref before);

    /// <summary>
    /// The same with a part of the texture: <paramref name="part"/> counts in whole textures from the bottom left, and
    /// beyond 0 to 1 the texture repeats.
    /// </summary>
    internal void DrawPart(Texture texture, Box2 shape, Box2 part, in PictureStyle style, Color tint, ref DrawnBefore before)
    {
        if (IsUpright || IsOnGpu)
            DrawNow(texture, shape, part, style, tint, ref before);
        else
            DrawTurned(texture, shape, part, style, tint, ref before);
    }

    private void DrawNow(Texture texture, Box2 shape, Box2 part, in PictureStyle style, Color tint, ref DrawnBefore before)
    {
        if (part == Box2.Unit)
            DrawWhole(texture, shape, style, tint, ref before);
        else
            DrawCut(texture, shape, part, style, tint, ref before);
    }

    private void DrawWhole(Texture texture, Box2 shape, in PictureStyle style, Color tint, ref DrawnBefore before)
    {
        if (!TryMeasure(texture.Data, shape, style, tint, out var box, out var key, out var unscaled))
            return;
        if (texture.OnlyColor is { } color)
        {
            Cover(shape, color, tint, style.IsGray);
            return;
        }

        Enter(shape);
        // What was drawn for a window of another size, or for a capture, says nothing of movement.
        if (before.Unscaled.Unit != unscaled.Unit)
            before = default;
        // Put on while drawing: any colour on the GPU, one on its way to another, and those of turned pictures and of pictures mostly off the screen.
        var look = IsOnGpu ? key.Look & ~CopyLook.Gray : key.Look;
        var copied = before.IsAtRest(key, unscaled, box.Size) ? key : unscaled;
        int copiedTint =
            !IsOnGpu && IsUpright && before.WantsTintedCopy(tint, key, unscaled) && !IsLargerThanScreen(copied) ? key.Tint : CopyKey.NoTint;
        SetPaint(tint.A, style.IsLitUp ? Tints.LitUp : Tints.Find(copiedTint == key.Tint ? CopyKey.NoTint : key.Tint, look != key.Look));
        bool isOnPixels = false;
        if (FindCopy(
            texture, key with { Look = look, Tint = copiedTint }, unscaled with { Look = look, Tint = copiedTint }, box.Size, before) is { } copy)
        {
            if (IsUpright || IsOnGpu || style.IsLitUp || !Turning.Draw(Canvas, copy, box, key.Tint, tint.A))
                isOnPixels = Put(copy, texture.ExtentOf(copy), box);
        }
        else if (texture.Natural is { } natural)
        {
            Stretch(natural, texture.Data, box, key, tint.A);
        }

        before = new DrawnBefore(key, unscaled, box.Size, tint, isOnPixels);
        Leave();
    }

    /// <summary>The part of the canvas that <see cref="DrawPicture"/> touches.</summary>
    /// <param name="isOnPixels">The picture lies on whole pixels, so that smaller movements don't show.</param>
    internal SKRect CoverOf(Texture texture, Box2 shape, in PictureStyle style, in DrawnBefore before, out bool isOnPixels)
    {
        isOnPixels = false;
        if (!IsUpright || !TryMeasure(texture.Data, shape, style, Color.White, out var box, out var key, out var unscaled))
            return CoverOf(shape);
        isOnPixels = before.IsOnPixels && before.IsAtRest(key, unscaled, box.Size);
        return isOnPixels ? ToPixels(box) : SKRect.Inflate(box, 1, 1);
    }

    /// <summary>Lets other threads begin with a picture that will be drawn like this.</summary>
    internal void Prepare(Texture texture, Box2 shape, in PictureStyle style, in DrawnBefore before)
    {
        if (texture.OnlyColor != null || !TryMeasure(texture.Data, shape, style, Color.White, out var box, out var key, out var unscaled))
            return;
        // A smaller copy is quickly taken from the unscaled one.
        bool isEnlarged = key.Unit > unscaled.Unit && before.IsAtRest(key, unscaled, box.Size);
        if (isEnlarged || before.KeepsSize(unscaled))
            CopyMaker.Prepare(texture, isEnlarged ? key : unscaled);
        else
            texture.Prepare(CopyKey.Natural);
    }

    /// <summary>The same for a part of a picture.</summary>
    internal void PreparePart(Texture texture, Box2 shape, Box2 part, in DrawnBefore before)
    {
        var box = AlongAxes(shape);
        var key = KeyOfTile(box.Width / part.Width, box.Height / part.Height);
        CopyMaker.Prepare(texture, IsTileCopied(key, before) ? key : CopyKey.Natural);
    }

    private void DrawCut(Texture texture, Box2 shape, Box2 uv, in PictureStyle style, Color tint, ref DrawnBefore before)
    {
        var box = Enter(shape);
        float width = box.Width / uv.Width;
        float height = box.Height / uv.Height;
        if (!box.IsEmpty && float.IsFinite(width) && float.IsFinite(height) && FindTile(texture, width, height, ref before) is { } image)
        {
            // At rest all edges lie on whole pixels, so that neighbours touch.
            bool isOnPixels = IsUpright && MathF.Abs(image.Width - width) <= 0.5f && MathF.Abs(image.Height - height) <= 0.5f;
            float left = box.Left - uv.Left * width;
            float bottom = box.Bottom + uv.Bottom * height;
            SetPaint(tint.A, style.IsLitUp ? Tints.LitUp : Tints.Find(Tints.Pack(tint), style.IsGray));
            Canvas.ClipRect(IsUpright ? ToPixels(box) : box);
            for (int row = (int)MathF.Floor(uv.Bottom); row < uv.Top; row++)
            {
                for (int column = (int)MathF.Floor(uv.Left); column < uv.Right; column++)
                {
                    var tile = SKRect.Create(left + column * width, bottom - (row + 1) * height, width, height);
                    Canvas.DrawImage(image, isOnPixels ? ToPixels(tile) : tile, isOnPixels ? CopyMaker.Exact : Stretched, paint);
                }
            }
        }

        Leave();
    }

    /// <summary>Until <see cref="Leave"/> only what lies in this box of the widget's space is drawn.</summary>
    internal void Clip(Box2 box)
    {
        var before = Canvas.TotalMatrix;
        var area = Enter(box);
        Canvas.ClipRect(IsUpright ? ToPixels(area) : area);
        Canvas.SetMatrix(before);
    }

    /// <summary>The same for any shape.</summary>
    internal void Clip(SKPath shape)
    {
        var before = Canvas.TotalMatrix;
        Canvas.Save();
        Canvas.Concat(Place);
        Canvas.ClipPath(shape, antialias: true);
        Canvas.SetMatrix(before);
    }

    /// <summary>Edges on whole pixels. A length of whole pixels stays the same wherever it begins.</summary>
    internal static SKRect ToPixels(SKRect box) => new(ToPixel(box.Left), ToPixel(box.Top), ToPixel(box.Right), ToPixel(box.Bottom));

    private static int ToPixel(float place) => (int)MathF.Floor(place + 0.5f);

    private static CopyKey KeyOf(float width, float height, float unit, in PictureStyle style, Color tint) =>
        new(ToPixel(width), ToPixel(height), ToPixel(unit * CopyKey.OneUnit), style.Look, Tints.Pack(tint));

    /// <param name="box">What the picture covers in the space that <see cref="Enter"/> gives.</param>
    /// <param name="unscaled">The key as it would be if no container around the widget were scaled.</param>
    private bool TryMeasure(SpriteData data, Box2 shape, in PictureStyle style, Color tint, out SKRect box, out CopyKey key, out CopyKey unscaled)
    {
        (box, key, unscaled) = (default, default, default);
        (float axisX, float axisY) = AxisLengths();
        var size = current.LocalScale;
        if (axisX <= 0 || axisY <= 0 || size.X == 0 || size.Y == 0 || shape.IsEmpty)
            return false;
        var unit = new Vector2(axisX / MathF.Abs(size.X), axisY / MathF.Abs(size.Y));
        box = Whole(AlongAxes(shape), data, style, unit);
        key = KeyOf(box.Width, box.Height, MathF.Max(unit.X, unit.Y), style, tint);
        unscaled = IsUnscaled(unit) ? key
            : KeyOf(box.Width / unit.X * PixelsPerUnit, box.Height / unit.Y * PixelsPerUnit, PixelsPerUnit, style, tint);
        return key is { Width: > 0, Height: > 0 };
    }

    /// <summary>The shape with what the picture has around it.</summary>
    private static SKRect Whole(SKRect box, SpriteData data, in PictureStyle style, Vector2 unit)
    {
        var padding = data.Padding;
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

    private bool IsLargerThanScreen(in CopyKey key) =>
        (float)key.Width * key.Height > 1.5f * Screen.Width * Screen.Height * PixelsPerUnit * PixelsPerUnit;

    private bool IsUnscaled(Vector2 unit)
    {
        // Less than a pixel of the largest picture.
        float tolerance = PixelsPerUnit * 0.0002f;
        return MathF.Abs(unit.X - PixelsPerUnit) < tolerance && MathF.Abs(unit.Y - PixelsPerUnit) < tolerance;
    }

    /// <summary>
    /// The copy for this size, made when the picture is at rest. While a container is being scaled, the copy for its end;
    /// while the widget itself changes its size, none.
    /// </summary>
    private SKImage? FindCopy(Texture texture, in CopyKey key, in CopyKey unscaled, SKSize size, in DrawnBefore before)
    {
        if (texture.Find(key) is { } found)
            return found;
        if (Math.Max(key.Width, key.Height) > CopyMaker.LongestSide)
            return null;
        if (before.IsAtRest(key, unscaled, size))
            return CopyMaker.FindOrMake(texture, key, unscaled);
        WantsRefining = current.HasChanged = true;
        return before.KeepsSize(unscaled) && Math.Max(unscaled.Width, unscaled.Height) <= CopyMaker.LongestSide
            ? CopyMaker.FindOrMake(texture, unscaled, unscaled)
            : null;
    }

    private void Cover(Box2 shape, SKColor color, Color tint, bool isGray)
    {
        var box = Enter(shape);
        SetPaint(1f, Tints.Find(Tints.Pack(tint), isGray));
        paint.Color = color.WithAlpha((byte)MathF.Round(color.Alpha * tint.A));
        Canvas.DrawRect(IsUpright ? ToPixels(box) : box, paint);
        Leave();
    }

    /// <summary>Says whether it lies on whole pixels.</summary>
    private bool Put(SKImage copy, SKRectI? extent, SKRect box)
    {
        if (!IsUpright)
        {
            Canvas.DrawImage(copy, box, Stretched, paint);
            return false;
        }

        var pixels = ToPixels(box);
        if (pixels.Width == copy.Width && pixels.Height == copy.Height)
        {
            if (extent is { } part)
                Canvas.ClipRect(SKRect.Create(pixels.Left + part.Left, pixels.Top + part.Top, part.Width, part.Height));
            Canvas.DrawImage(copy, pixels.Left, pixels.Top, CopyMaker.Exact, paint);
        }
        else if (MathF.Abs(pixels.Width - copy.Width) <= 1 && MathF.Abs(pixels.Height - copy.Height) <= 1)
        {
            // Between two pixels a box takes one more or less, depending on its place; neighbours must still touch.
            Canvas.DrawImage(copy, pixels, IsOnGpu ? CopyMaker.Linear : CopyMaker.Exact, paint);
        }
        else
        {
            Canvas.DrawImage(copy, box, Stretched, paint);
            return false;
        }

        return true;
    }

    private void Stretch(SKImage natural, SpriteData data, SKRect box, in CopyKey key, float alpha)
    {
        SetPaint(alpha, Tints.Find(key.Tint, key.Look.HasFlag(CopyLook.Gray)));
        CopyMaker.Fill(Canvas, natural, data, box, key.Look, key.Scale, Stretched, paint);
    }

    private static SKImage? FindTile(Texture texture, float width, float height, ref DrawnBefore before)
    {
        var key = KeyOfTile(width, height);
        bool isCopied = IsTileCopied(key, before);
        before = new DrawnBefore(key, key, default, default);
        return isCopied ? CopyMaker.FindOrMake(texture, key, key) : texture.Natural;
    }

    private static CopyKey KeyOfTile(float width, float height) =>
        new(ToPixel(width), ToPixel(height), CopyKey.OneUnit, CopyLook.Plain, CopyKey.NoTint);

    // Repeated textures are worth a copy of their own size; a cell of a large sheet is cut out of the sheet as it is.
    private static bool IsTileCopied(in CopyKey key, in DrawnBefore before) =>
        (before.Key == default || key == before.Key) && key is { Width: > 0 and <= LongestTile, Height: > 0 and <= LongestTile };
}
