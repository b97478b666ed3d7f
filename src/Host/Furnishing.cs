using Artwork.Pictures;
using Artwork.Sounds;
using SkiaSharp;

namespace Host;

/// <summary>Gives the engine what it shows and plays: fonts, pictures, sounds and the classes of the game's views.</summary>
public static class Furnishing
{
    private static readonly string[] faces = ["Medium", "Regular", "SemiBold", "Bold", "ExtraBold"];

    /// <summary>Everything that needs no window and no server. It is the same for all runs of a process.</summary>
    public static void Install()
    {
        Views.AddClasses(typeof(MainContainer).Assembly);
        foreach (string face in faces)
            Fonts.Register(face, File.ReadAllBytes(FontFile(face)));
        Pictures.Source = new DrawnPictures(new PictureMaker(Resources.Folders, Log.Info) { Typeface = SKTypeface.FromFile(FontFile("Bold")) });
        Resources.SoundSource = new SoundMaker(Resources.Folders, Log.Info);
    }

    private static string FontFile(string face) => Path.Combine(AppContext.BaseDirectory, "Fonts", $"OpenSans-{face}.ttf");
}
