using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>Puts pictures side by side with their names, for those who design them.</summary>
public sealed class ContactSheet(PictureMaker maker)
{
    private const int Gap = 14;
    private const int Caption = 16;

    public int Width { get; init; } = 1280;

    /// <summary>Pictures have their real size, unless they are higher than this.</summary>
    public int MostHeight { get; init; } = 300;

    /// <summary>Writes a PNG file.</summary>
    public void Draw(IEnumerable<string> names, string file)
    {
        using var font = new SKFont(maker.Typeface, 11);
        var places = new List<(string Name, SKImage Image, SKPoint Place)>();
        float x = Gap, y = Gap, row = 0;
        foreach (string name in names)
        {
            if (maker.Make(name, scale: MathF.Min(1, MostHeight / (float)maker.Describe(name).Height)) is not { } image)
                continue;
            float width = MathF.Max(image.Width, font.MeasureText(Title(name)));
            if (x > Gap && x + width + Gap > Width)
            {
                (x, y, row) = (Gap, y + row + Caption + Gap, 0);
            }

            places.Add((name, image, new SKPoint(x, y)));
            x += width + Gap;
            row = Math.Max(row, image.Height);
        }

        using var surface = SKSurface.Create(new SKImageInfo(Width, (int)(y + row + Caption + Gap)));
        using (var ground = Brush.Down(0, surface.Canvas.LocalClipBounds.Height, SKColor.Parse("241B3C"), SKColor.Parse("3A224A")))
            surface.Canvas.DrawPaint(ground);
        using var text = Brush.Solid(SKColor.Parse("B9ABD3"));
        foreach (var (name, image, place) in places)
        {
            surface.Canvas.DrawImage(image, place, SKSamplingOptions.Default);
            surface.Canvas.DrawText(Title(name), place.X, place.Y + image.Height + 12, SKTextAlign.Left, font, text);
            image.Dispose();
        }

        using var sheet = surface.Snapshot();
        using var data = sheet.Encode(SKEncodedImageFormat.Png, 90);
        using var output = File.Create(file);
        data.SaveTo(output);
    }

    private static string Title(string name) => name[(name.LastIndexOf('/') + 1)..];
}
