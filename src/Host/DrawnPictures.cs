using Artwork.Pictures;
using SkiaSharp;

namespace Host;

/// <summary>Shows the engine what the picture recipes make.</summary>
internal sealed class DrawnPictures(PictureMaker maker) : IPictureSource
{
    public IEnumerable<string> Names => maker.Names;

    public bool Has(string name) => maker.Has(name);

    public SpriteData? Describe(string name)
    {
        if (string.IsNullOrWhiteSpace(name))
            return null;
        SpriteInfo info = maker.Describe(name);
        return new SpriteData(info.Name, info.Width, info.Height, ToEdges(info.Borders), ToEdges(info.Padding));
    }

    public SKImage? Draw(string name, int width, int height) => maker.Make(name, width, height);

    public SKImage? Draw(string name, int width, int height, float scale) => maker.Make(name, width, height, scale);

    private static Edges ToEdges(Borders borders) => new(borders.Left, borders.Top, borders.Right, borders.Bottom);
}
