using Artwork.Pictures;

namespace Artwork.Tests.Pictures;

/// <summary>Reads the game's own recipe files, of all subsystems.</summary>
public sealed class RecipeFileTests
{
    [Fact]
    public void EveryRecipeIsSoundAndDrawsAtAnySize()
    {
        var reports = new List<string>();
        var maker = new PictureMaker(SourceFolders(), reports.Add);

        foreach (string name in maker.Names)
        {
            foreach (var (width, height) in new[] { (1, 1), (7, 90), (120, 40) })
            {
                using var picture = maker.Make(name, width, height);
                Assert.Equal((width, height), (picture!.Width, picture.Height));
            }
        }

        Assert.Empty(reports);
    }

    /// <summary>The folders of all subsystems. Builds have copies of their files.</summary>
    private static IEnumerable<string> SourceFolders() => Directory.GetDirectories(SourceTree.PathOf("src"))
        .SelectMany(Directory.GetDirectories)
        .Where(subsystem => Path.GetFileName(subsystem) is not ("bin" or "obj"));
}
