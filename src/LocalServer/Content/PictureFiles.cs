using System.Security.Cryptography;
using System.Text;
using Engine.Bundles;
using Engine.Storage;
using SkiaSharp;

namespace LocalServer.Content;

internal static class PictureFiles
{
    private const int Quality = 90;

    /// <summary>
    /// Where ./test and ./shot keep what was painted. Their servers forget everything, and painting the same cards for each
    /// of them would take longer than all else.
    /// </summary>
    private static readonly string? Folder = Environment.GetEnvironmentVariable("VALMOOR_PAINTED");

    /// <summary>Packs a picture.</summary>
    /// <param name="state">A text that changes when the picture would come out differently.</param>
    public static void AddPicture(this BundleWriter bundle, string name, string state, Func<SKImage> paint) =>
        bundle.Add(name, AssetKind.Picture, string.IsNullOrEmpty(Folder) ? Encode(paint) : FindOrEncode(Folder, state, paint));

    private static byte[] FindOrEncode(string place, string state, Func<SKImage> paint)
    {
        string file = Path.Combine(place, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(state))));
        if (File.Exists(file))
            return File.ReadAllBytes(file);

        byte[] made = Encode(paint);
        // Other processes may be painting the same picture.
        string draft = $"{file}.{Guid.NewGuid():N}";
        Directory.CreateDirectory(place);
        File.WriteAllBytes(draft, made);
        FinishedFile.Move(draft, file);
        return made;
    }

    private static byte[] Encode(Func<SKImage> paint)
    {
        using var picture = paint();
        using var file = picture.Encode(SKEncodedImageFormat.Webp, Quality);
        return file.ToArray();
    }
}
