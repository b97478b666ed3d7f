using Artwork.Pictures;
using Artwork.Sounds;
using SkiaSharp;

namespace Host;

/// <summary>Gives the engine what it shows and plays: fonts, pictures, sounds and the classes of the game's views.</summary>
public static class Furnishing
{
    /// <summary>Everything that needs no window and no server. It is the same for all runs of a process.</summary>
    public static void Install()
    {
        Views.AddClasses(typeof(MainContainer).Assembly);
        EngineFonts.Register();
        Pictures.Source = new DrawnPictures(new PictureMaker(Resources.Folders, Log.Info) { Typeface = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts", "OpenSans-Bold.ttf")) });
        Resources.SoundSource = new SoundMaker(Resources.Folders, Log.Info);
    }
}
