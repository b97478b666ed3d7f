using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Tools.Bench;

/// <summary>From the start of the real program until its window shows the loading screen.</summary>
internal sealed partial class FirstPicture : Figure
{
    private const int Runs = 5;

    public override string Name => "first_picture";

    public override double? Most => 1_000;

    public override double Measure()
    {
        using var game = new WindowedGame();
        // The first start fills the caches.
        Start(game);
        return Enumerable.Range(0, Runs).Select(_ => Start(game)).Order().ElementAt(Runs / 2);
    }

    private static double Start(WindowedGame game)
    {
        using var program = game.Start([.. game.InFolder, "--times", "--frames", "10"]);
        string said = program.StandardOutput.ReadToEnd();
        program.WaitForExit();
        return FirstPictureLine().Match(said) is { Success: true } line
            ? double.Parse(line.Groups[1].Value, CultureInfo.InvariantCulture)
            : throw new InvalidOperationException($"The program showed no picture: {said}");
    }

    [GeneratedRegex("first picture ([0-9]+) ms")]
    private static partial Regex FirstPictureLine();
}
