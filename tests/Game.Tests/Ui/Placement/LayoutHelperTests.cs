using System.Numerics;

namespace Game.Tests.Ui.Placement;

public sealed class LayoutHelperTests : UiTest
{
    [Theory]
    [InlineData(3, 100)]
    [InlineData(5, 0)]
    [InlineData(0, 0)]
    public void ARowWithFewerEntriesMovesToTheMiddle(int count, float expected)
    {
        var row = Show<PosAdjuster>("<group><PosAdjuster at='-200 0' capacity='5'><Sprite spriteName='white' size='300 50'/></PosAdjuster></group>");

        row.AdjustToCenter(count);
        Host.Step();

        Assert.Equal(-200 + expected, row.LocalPosition.X);
    }

    [Fact]
    public void GrowingContentKeepsItsMiddleWhereItWas()
    {
        var group = Show<AutoPivot>(
            "<group><AutoPivot at='0 0' mPivot='Center'><Sprite spriteName='white' size='20' pivot='TopLeft'/></AutoPivot></group>");
        group.GetInChildren<Sprite>()!.LocalScale = new Vector3(200, 100, 1);

        group.repositionNow = true;
        Host.Step();

        Assert.Equal(new Vector3(-100, 50, 0), group.LocalPosition);
        Assert.Equal(Vector2.Zero, Bounds.Of(group, group.Object.Parent).Center);
    }

    [Theory]
    [InlineData(Pivot.TopLeft, -100, 50)]
    [InlineData(Pivot.Right, 100, 0)]
    [InlineData(Pivot.Bottom, 0, -50)]
    public void AnAnchorFindsThePointOfAnyWidget(Pivot point, float x, float y)
    {
        var anchor = Show<Ext_Anchor>("""
            <group>
              <Sprite id="card" spriteName="white" size="200 100" pivot="BottomRight" at="100 -50"/>
              <group at="7 7"><Ext_Anchor target="card"/></group>
            </group>
            """);
        anchor.pivot = point;

        anchor.Reanchor();

        var place = Pointer.Camera!.ToScreen(anchor.Position) - Middle;
        Assert.Equal((x, y), (MathF.Round(place.X), MathF.Round(place.Y)));
    }

    [Fact]
    public void AButtonWidensWithItsCaptionAndCanBeTouchedAtItsEnds()
    {
        var button = Show<AutoSizeButton>("""
            <PictureButton id="button" size="220 56">
              <with.AutoSizeButton btn="button" lb_text="caption"/>
              <Sprite field="target" spriteName="button_gold" size="220 56"/>
              <text id="caption" text="Go" size="24"/>
            </PictureButton>
            """);
        Widget ground = button.btn!.target!;
        Host.Step();
        Assert.Equal(220, ground.LocalScale.X);

        button.lb_text!.Text = "Go on a journey that will take you very far";
        Host.Step();

        Assert.Equal(button.lb_text.PixelSize.X + 20, ground.LocalScale.X);
        Assert.Equal(button.Object, Pointer.HitTest(Middle + new Vector2(ground.LocalScale.X / 2 - 2, 0)));
    }

    [Fact]
    public void ATiltedBackgroundComesBackToRest()
    {
        var background = new ViewObject("Background").Add<TiltingLayer>();
        var layer = new ViewObject("0", background.Object);
        background.Object.SetParent(World.Root);
        background.Tilt = new Vector3(1, 0, 0);
        Frames(3);
        float pushed = layer.LocalPosition.X;
        Frames(200);

        Assert.True(pushed > 10, $"{pushed}");
        Assert.Equal(0, layer.LocalPosition.X, 0.1f);
    }

    private sealed class TiltingLayer : PerspectiveLayer
    {
        public Vector3 Tilt;

        protected override Vector3 Acceleration => Tilt;
    }
}
