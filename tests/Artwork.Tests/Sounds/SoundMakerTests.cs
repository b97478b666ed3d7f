using System.Globalization;
using Artwork.Sounds;

namespace Artwork.Tests.Sounds;

public sealed class SoundMakerTests
{
    private static readonly SoundMaker Maker = new([SourceTree.PathOf("src/Artwork/Resources")], mistake => Assert.Fail(mistake));

    public static TheoryData<string> Effects => [.. Maker.Names.Where(name => Maker.Make(name)!.Channels == 1)];

    public static TheoryData<string> Music => [.. Maker.Names.Where(name => Maker.Make(name)!.Channels == 2)];

    [Theory]
    [MemberData(nameof(Effects))]
    public void EffectsAreQuietAndBeginAndEndInSilence(string name)
    {
        var clip = Maker.Make(name)!;
        float[] samples = Samples(clip);
        Assert.InRange(clip.Length, 0.1, 10);
        Assert.InRange(samples.Max(Math.Abs), 0.05, 0.5);
        Assert.InRange(Math.Abs(samples.Average()), 0, 0.002);
        Assert.InRange(Math.Abs(samples[0]), 0, 0.01);
        Assert.InRange(samples[^200..].Max(Math.Abs), 0, 0.003);
    }

    [Theory]
    [MemberData(nameof(Music))]
    public void MusicLoopsWithoutASeam(string name)
    {
        var clip = Maker.Make(name)!;
        float[] samples = Samples(clip);
        Assert.InRange(clip.Length, 8, 60);
        Assert.InRange(samples.Max(Math.Abs), 0.08, 0.3);
        Assert.InRange(Math.Sqrt(samples.Average(sample => sample * sample)), 0.015, 0.05);

        // The step from the last frame to the first is one like any other nearby, in value and in slope.
        float seam = Math.Abs(samples[0] - samples[^2]);
        float turn = Math.Abs(samples[2] - 2 * samples[0] + samples[^2]);
        Assert.InRange(seam, 0, Steps(samples).Max());
        Assert.InRange(turn, 0, Turns(samples).Max());
    }

    [Fact]
    public void ANameWithoutARecipeIsReportedAndNone()
    {
        var reports = new List<string>();
        Assert.Null(new SoundMaker([], reports.Add).Make("sfx_nothing"));
        Assert.Contains("sfx_nothing", Assert.Single(reports));
    }

    [Fact]
    public void MistakesAreReportedWithTheirLineAndTheRestWorks()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            File.WriteAllLines(Path.Combine(folder, SoundMaker.RecipeFile),
            [
                "# comment", "a: harp H4", "b: kazoo C4", "c harp C4",
                "d: harp C4 loud=1", "e: harp", "f tempo=90:", "    chords C C", "    harp C4*3",
                "G_{one,two}: harp F#4 # fine",
            ]);
            var reports = new List<string>();
            var sounds = new SoundMaker([folder], reports.Add);
            Assert.Equal([2, 3, 4, 5, 6, 7], reports.Select(
                report => int.Parse(report[(folder.Length + 1 + SoundMaker.RecipeFile.Length + 1)..].Split(':')[0], CultureInfo.InvariantCulture)));
            Assert.Equal(["G_one", "G_two"], sounds.Names);
            Assert.NotNull(sounds.Make("g_ONE"));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static float[] Samples(SoundClip clip) => Array.ConvertAll(clip.Samples.ToArray(), sample => sample / 32768f);

    private static IEnumerable<float> Steps(float[] samples) =>
        Enumerable.Range(0, 2000).Select(i => Math.Abs(samples[i + 2] - samples[i]));

    private static IEnumerable<float> Turns(float[] samples) =>
        Enumerable.Range(0, 2000).Select(i => Math.Abs(samples[i + 4] - 2 * samples[i + 2] + samples[i]));
}
