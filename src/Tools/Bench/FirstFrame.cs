namespace Tools.Bench;

/// <summary>The slowest frame while the home screen opens for the first time: step and drawing together, without a GPU.</summary>
internal sealed class FirstFrame : Figure
{
    public override string Name => "first_frame";

    public override double Measure() => Boots.Median(static boot => boot.SlowestFrame);
}
