namespace Tools.Bench;

/// <summary>
/// The longest frame between a tap and its screen, over the main screens of all subsystems, with pictures from an earlier run.
/// While new pictures are being painted the window shows the old ones and goes on, which counts as no long frame.
/// Asked for by its full name it also tells the slowest screens.
/// </summary>
internal sealed class SlowestOpening : Figure
{
    public const double Limit = 100;

    private const int Told = 12;

    public override string Name => "slowest_opening";

    public override double? Most => Limit;

    // More players have come by then.
    public override int Repeats => 0;

    public override double Measure() => Browses.Openings[0].Value;

    public override double MeasureAndExplain()
    {
        foreach ((string name, double value) in Browses.Openings.Take(Told))
            Console.Error.WriteLine($"{value,6:0} ms {name}");
        return Measure();
    }
}
