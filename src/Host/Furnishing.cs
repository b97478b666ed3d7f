using Artwork.Pictures;
using Artwork.Pictures.Figures;
using Artwork.Sounds;
using LocalServer.Content;
using SkiaSharp;

namespace Host;

/// <summary>Gives the engine what it shows and plays: fonts, pictures, sounds and the classes of the game's views.</summary>
public static class Furnishing
{
    private static ArtworkPictures? pictures;
    private static ISoundSource? sounds;

    /// <summary>Everything that needs no window and no server. It is the same for all runs of a process.</summary>
    public static void Install()
    {
        if (pictures == null)
        {
            FreedMemory.GiveBack();
            FreedMemory.LimitCaches();
            // Until this is called, Skia draws with what even the oldest processors can, in twice the time.
            SKGraphics.Init();
            Outlines.ReadAhead();
            var startReading = Task.Run(StartupTables.ReadAhead);
            var soundMaking = Task.Run(() => new SoundMaker(Resources.Folders, Log.Info));
            var pictureMaking = Task.Run(MakePictures);
            Views.AddClasses(typeof(MainContainer).Assembly);
            EngineFonts.Register();
            pictures = new ArtworkPictures(pictureMaking.GetAwaiter().GetResult());
            sounds = soundMaking.GetAwaiter().GetResult();
            startReading.GetAwaiter().GetResult();
        }

        if (Pictures.Source != pictures)
            Pictures.Source = pictures;
        if (Resources.SoundSource != sounds)
            Resources.SoundSource = sounds;
    }

    /// <summary>Lets the data folder keep the pictures that take long to paint, for the next start.</summary>
    public static void KeepPictures() => pictures!.Files = new PictureFiles();

    /// <summary>Lets the data folder keep the views as they come out of their files, for the next start.</summary>
    public static void KeepViews() => KeptViews.Open(typeof(MainContainer).Assembly, typeof(PictureMaker).Assembly);

    /// <summary>Leads all that the client sends, downloads and says in the chat to a server.</summary>
    public static void Connect(IServerLink server)
    {
        Web.Transport = server.Transport;
        Connections.Open = server.OpenChat;
        server.Introduce();
    }

    private static PictureMaker MakePictures()
    {
        var maker = new PictureMaker(Resources.Folders, Log.Info);
        // Built-in pictures of items and cards look as the downloaded ones do.
        WorldLooks.AddTo(maker, LocalServer.World.World.Load());
        return maker;
    }
}
