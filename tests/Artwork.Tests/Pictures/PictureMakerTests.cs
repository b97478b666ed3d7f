using Artwork.Pictures;
using SkiaSharp;

namespace Artwork.Tests.Pictures;

public sealed class PictureMakerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("pictures").FullName;
    private readonly List<string> reports = [];

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("Item/7", 10)]
    [InlineData("ITEM/7", 10)]
    [InlineData("item/70", 20)]
    [InlineData("Item/Big/3", 30)]
    public void TheClosestRecipeCountsWhateverTheLetterCase(string name, int size)
    {
        var maker = Maker("Item/* icon size=20", "Item/Big/* icon size=30", "Item/7 icon size=10");

        Assert.True(maker.Has(name));
        Assert.Equal(size, maker.Describe(name).Width);
    }

    [Fact]
    public void ANameWithoutARecipeGivesAPictureButCountsAsMissing()
    {
        var maker = Maker("Item/* icon");

        Assert.False(maker.Has("Localization/chest_de"));
        using var first = maker.Make("Localization/chest_de");
        using var second = maker.Make("Localization/chest_de", 40, 30);

        Assert.NotNull(first);
        Assert.Equal((40, 30), (second!.Width, second.Height));
        Assert.False(maker.Has("Localization/chest_de"));
        Assert.Contains("Localization/chest_de", Assert.Single(reports));
    }

    [Fact]
    public void ANameGivesTheSamePictureOnAllThreadsAndInAllRuns()
    {
        var pictures = Enumerable.Range(0, 16).AsParallel().WithDegreeOfParallelism(4)
            .Select(i => Pixels(Maker("Cards/* card size=60x90"), i % 2 == 0 ? "Cards/12" : "cards/12")).ToList();

        Assert.All(pictures, p => Assert.Equal(pictures[0], p));
        Assert.NotEqual(pictures[0], Pixels(Maker("Cards/* card size=60x90"), "Cards/13"));
    }

    [Fact]
    public void TwoRecipesForOneNameAreReportedWithBothPlaces()
    {
        Maker("chest icon", "Chest coin");

        Assert.Contains("Pictures.txt:2: ", Assert.Single(reports));
        Assert.EndsWith("Pictures.txt:1", reports[0]);
    }

    [Fact]
    public void ALargerScaleKeepsTheProportionsOfASlicedPicture()
    {
        var maker = Maker("box panel");
        using var normal = maker.Make("box", 160, 160);
        using var fine = maker.Make("box", 320, 320, scale: 2);
        using var a = SKBitmap.FromImage(normal);
        using var b = SKBitmap.FromImage(fine);

        // The gold edge, the ground inside it and the empty corner lie at the same places.
        foreach (var (x, y) in new[] { (80, 17), (80, 80), (1, 1) })
            Assert.True(Difference(a.GetPixel(x, y), b.GetPixel(x * 2, y * 2)) < 40);
    }

    private static int Difference(SKColor a, SKColor b) =>
        Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) + Math.Abs(a.Alpha - b.Alpha);

    private static byte[] Pixels(PictureMaker maker, string name)
    {
        using var image = maker.Make(name);
        using var bitmap = SKBitmap.FromImage(image);
        return bitmap.Bytes;
    }

    private PictureMaker Maker(params string[] recipes)
    {
        string place = Directory.CreateDirectory(Path.Combine(folder, Guid.NewGuid().ToString("N"))).FullName;
        File.WriteAllLines(Path.Combine(place, PictureMaker.RecipeFile), recipes);
        return new PictureMaker([place], report => { lock (reports) reports.Add(report); });
    }
}
