namespace Tools.Bench;

/// <summary>What all views of the game, built at the start and hidden, add to a frame in which something moves.</summary>
internal sealed class HiddenViewsFrame : Figure
{
    private const int Views = 158;

    public override string Name => "hidden_views_frame";

    public override double? Most => 0.2;

    public override double Measure()
    {
        Pictures.Source = new BenchPictures();
        using var stage = new Stage();
        var moving = Stage.Add<Sprite>(stage.Corner, 0, 0, 64, 64);
        moving.SpriteName = "stone";
        Action frame = () =>
        {
            // What needs the order of drawing made anew must not look into hidden views either.
            moving.Depth++;
            stage.Frame();
        };
        double without = Samples.MedianOf(400, frame);
        for (int i = 0; i < Views; i++)
            SampleView.Build(stage.Corner).Active = false;
        return Math.Max(Samples.MedianOf(400, frame) - without, 0);
    }
}
