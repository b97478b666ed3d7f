using Artwork.Pictures;
using Artwork.Pictures.Figures;

namespace Tools;

/// <summary>./sheet: pictures side by side with their names, for those who design them.</summary>
internal static class Sheet
{
    private const string Usage = """
        ./sheet FILE.png NAME ...              pictures of the game and of the server: 'boss_*' 'Cards/195_293/*' icon_gem
        ./sheet FILE.png --large NAME ...      as large as they are
        ./sheet FILE.png --figures NAME ...    outlines to choose from: '*dragon*' '*sword*' owl
        ./sheet FILE.png --pieces NAME ...     their pieces, with the numbers by which they get their colours
        ./sheet FILE.png --since REV           cards that look different since a commit, old left and new right
        ./sheet FILE.png --since REV NAME ...  the same for other pictures: 'boss_*' 'hero_*' 'Cards/126_126/*'
        """;

    private const int Width = 1800;
    private const string Candidate = "candidate/";

    public static int Run(string[] args) => args switch
    {
        [var file, "--figures", .. var wanted] => OfFigures(file, wanted, "figure size=104"),
        [var file, "--pieces", .. var wanted] => OfFigures(file, wanted, "pieces size=420"),
        [var file, "--large", .. var wanted] => OfPictures(file, wanted, mostHeight: 1000),
        [var file, "--since", var earlier, .. var wanted] => Changes.Show(file, earlier, wanted),
        [var file, .. var wanted] when wanted.Length > 0 => OfPictures(file, wanted, mostHeight: 300),
        _ => Fail(Usage),
    };

    private static int OfFigures(string file, string[] wanted, string kind)
    {
        string[] figures = [.. GamePictures.Matching(wanted, [.. Outlines.Names]).Where(Outlines.Has)];
        var recipes = figures.Select(name => $"{Candidate}{name} {kind} glyph={name}");
        return Draw(new PictureMaker([], Console.Error.WriteLine, recipes), [.. figures.Select(name => Candidate + name)], file, mostHeight: 1000);
    }

    private static int OfPictures(string file, string[] wanted, int mostHeight)
    {
        var pictures = new GamePictures();
        return Draw(pictures.Maker, pictures.Find(wanted), file, mostHeight);
    }

    private static int Draw(PictureMaker maker, string[] names, string file, int mostHeight)
    {
        if (names.Length == 0)
            return Fail("Nothing has such a name.");
        try
        {
            new ContactSheet(maker) { Width = Width, MostHeight = mostHeight }.Draw(names, file);
            return 0;
        }
        catch (FormatException mistake)
        {
            return Fail(mistake.Message);
        }
    }

    private static int Fail(string message)
    {
        Console.Error.WriteLine(message);
        return 2;
    }
}
