using Artwork.Pictures;
using SkiaSharp;

namespace Host;

/// <summary>Shows the engine the pictures that recipes describe.</summary>
public sealed class ArtworkPictures(PictureMaker maker) : IPictureSource
{
    /// <summary>Where pictures that take long to paint are kept; without it they are painted each time.</summary>
    internal PictureFiles? Files { get; set; }

    public IEnumerable<string> Names => maker.Names;

    public bool Has(string name) => maker.Has(name);

    public SpriteData? Describe(string name)
    {
        if (string.IsNullOrWhiteSpace(name))
            return null;
        var info = maker.Describe(name);
        return new SpriteData(name, info.Width, info.Height, ToEdges(info.Borders), ToEdges(info.Padding));
    }

    public SKImage? Draw(string name, int width, int height) => Draw(name, width, height, 1f);

    public SKImage? Draw(string name, int width, int height, float scale) => Files == null
        ? maker.Make(name, width, height, scale)
        : Files.FindOrPaint($"{maker.StateOf(name)} {scale}", width, height, () => maker.Make(name, width, height, scale));

    private static Edges ToEdges(Borders borders) => new(borders.Left, borders.Top, borders.Right, borders.Bottom);
}
