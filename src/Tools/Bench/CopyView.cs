namespace Tools.Bench;

internal sealed class CopyView : Figure
{
    public override string Name => "copy_view";

    public override double? Most => 1;

    public override double Measure()
    {
        using var stage = new Stage();
        var template = SampleView.Build(null);
        return Samples.MedianOf(300, () => template.Copy(stage.Corner).DestroyNow());
    }
}
