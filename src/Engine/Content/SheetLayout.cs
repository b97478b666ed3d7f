using SkiaSharp;

namespace Engine.Content;

/// <summary>
/// Where sprites lie on a common sheet. The same sprites always get the same places, so a sheet drawn elsewhere fits.
/// </summary>
public sealed class SheetLayout
{
    private const int Gap = 2;
    private const int LongestRow = 2048;

    private readonly Dictionary<string, (SpriteData Data, SKRectI Cell)> cells = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Fills rows from the top left, highest sprites first.</summary>
    public SheetLayout(IEnumerable<SpriteData> sprites)
    {
        int x = 0;
        int y = 0;
        int rowHeight = 0;
        foreach (var sprite in sprites.OrderByDescending(s => s.Height).ThenBy(s => s.Name, StringComparer.OrdinalIgnoreCase))
        {
            if (x > 0 && x + sprite.Width > LongestRow)
            {
                x = 0;
                y += rowHeight + Gap;
                rowHeight = 0;
            }

            cells[ShortName(sprite.Name)] = (sprite, SKRectI.Create(x, y, sprite.Width, sprite.Height));
            rowHeight = Math.Max(rowHeight, sprite.Height);
            x += sprite.Width + Gap;
            Width = Math.Max(Width, x - Gap);
        }

        Height = y + rowHeight;
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>A sheet whose sprites the caller draws, each with its data and into its place.</summary>
    public SKImage Draw(Action<SKCanvas, SpriteData, SKRectI> drawSprite)
    {
        using var surface =
            SKSurface.Create(new SKImageInfo(Math.Max(Width, 1), Math.Max(Height, 1), SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        foreach (var (data, cell) in cells.Values)
            drawSprite(surface.Canvas, data, cell);
        return surface.Snapshot();
    }

    /// <summary>A sprite's part of a sheet, which may have been drawn larger or smaller as a whole.</summary>
    internal Texture? Cut(Texture sheet, string sprite)
    {
        if (!cells.TryGetValue(sprite, out var found))
            return null;
        float x = (float)sheet.Width / Width;
        float y = (float)sheet.Height / Height;
        var cell = SKRectI.Round(new SKRect(found.Cell.Left * x, found.Cell.Top * y, found.Cell.Right * x, found.Cell.Bottom * y));
        return Texture.FromSheet(sheet, found.Data, cell);
    }

    private static string ShortName(string name) => name[(name.LastIndexOf('/') + 1)..];
}
