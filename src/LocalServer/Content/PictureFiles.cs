using Engine.Bundles;
using SkiaSharp;

namespace LocalServer.Content;

internal static class PictureFiles
{
    private const int Quality = 90;

    /// <summary>Packs a picture and disposes of it.</summary>
    public static void AddPicture(this BundleWriter bundle, string name, SKImage picture)
    {
        using (picture)
        using (SKData file = picture.Encode(SKEncodedImageFormat.Webp, Quality))
            bundle.Add(name, AssetKind.Picture, file.ToArray());
    }
}
