using System.Numerics;
using Host;

namespace Game.Tests.Ui.Placement;

public sealed class ScreenAdapterTests : IDisposable
{
    private GameHost host = new();

    public void Dispose()
    {
        ScreenAdapter.safeAreaInset = 0;
        host.Dispose();
        Assert.Empty(host.Errors);
    }

    [Theory]
    [InlineData(1280, 720, "0 0, 640 0, 1280 0, 0 -360, 640 -360, 1280 -360, 0 -720, 640 -720, 1280 -720")]
    [InlineData(960, 720, "0 0, 480 0, 960 0, 0 -360, 480 -360, 960 -360, 0 -720, 480 -720, 960 -720")]
    [InlineData(1559, 720, "0 0, 779 0, 1559 0, 0 -360, 779 -360, 1559 -360, 0 -720, 779 -720, 1559 -720")]
    public void NinePointsLieOnTheScreenWhateverIsAroundTheObject(int width, int height, string expected)
    {
        var adapter = Show(
            "<group at='30 -40'><group at='5 5'><group><with.ScreenAdapter enableOffset='true'/></group></group></group>", width, height);

        var points = new List<string>();
        foreach (var layout in Enum.GetValues<Adapter_Layout>())
        {
            adapter.layout = layout;
            adapter.ReAdjust();
            host.Step();
            var place = adapter.Object.ToSpaceOf(adapter.GetInParents<UiRoot>()!.Anchor!, Vector3.Zero);
            points.Add($"{(int)MathF.Round(place.X)} {(int)MathF.Round(place.Y)}");
        }

        Assert.Equal(expected, string.Join(", ", points));
    }

    [Theory]
    [InlineData(1280, false, 1f)]
    [InlineData(960, true, 0.75f)]
    [InlineData(960, false, 1f)]
    [InlineData(1600, false, 1f)]
    [InlineData(400, true, 0.75f)]
    public void ScreensOfOtherShapesGetAnotherScale(int width, bool smaller, float expected)
    {
        var adapter = Show($"<group><with.ScreenAdapter enableScale='true' unifromMin='{(smaller ? "true" : "false")}'/></group>", width);
        host.Step();

        Assert.Equal(new Vector3(expected), adapter.LocalScale);
    }

    [Theory]
    [InlineData(0, 64, 1216)]
    [InlineData(40, 40, 1240)]
    public void WhatLiesAtTheSidesKeepsOutOfTheUnusableArea(float fixedInset, float left, float right)
    {
        var adapter = Show("<group><with.ScreenAdapter/></group>");
        ScreenAdapter.safeAreaInset = 0.05f;
        adapter.fixedSafeAreaInset = fixedInset;

        Assert.Equal(left, adapter.calcPosWithLayout(Adapter_Layout.Left).X);
        Assert.Equal(640, adapter.calcPosWithLayout(Adapter_Layout.Top).X);
        Assert.Equal(right, adapter.calcPosWithLayout(Adapter_Layout.Right).X);
    }

    [Fact]
    public void AWindowAndTheEndsOfATweenFollowTheScreen()
    {
        var adapter = Show("""
            <Panel clip="Hard">
              <with.TweenPosition/>
              <with.ScreenAdapter enableClip="true" clipLayout="Center" clipPercent="0.5 1" clipOffset="0 -20" enableTween="true"
                  to_layout="Right" to_Offset="-50 0 0"/>
            </Panel>
            """, 960);
        host.Step();

        Assert.Equal(new Vector4(240, -350, 480, 700), adapter.Get<Panel>()!.ClipRange);
        Assert.Equal(new Vector3(910, -360, 0), adapter.Get<TweenPosition>()!.To);
    }

    private ScreenAdapter Show(string view, int width = 1280, int height = 720)
    {
        host.Dispose();
        host = new GameHost(new HostOptions { Width = width, Height = height });
        var problems = new List<ViewProblem>();
        var template = ViewReader.Read("Test.xml", view, problems)!;
        Assert.Empty(problems);
        return ViewScene.Show(template).GetInChildren<ScreenAdapter>()!;
    }
}
