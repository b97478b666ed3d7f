using System.Numerics;

namespace Engine.Tests.Scene;

public sealed class PlaceTests : WorldTest
{
    [Fact]
    public void PointsTravelToTheWorldAndBack()
    {
        var parent = new ViewObject("parent") { LocalPosition = new(10, 20, -5), LocalScale = new(2, 2, 1), LocalAngles = new(0, 0, 90) };
        var child = new ViewObject("child", parent) { LocalPosition = new(3, 4, 0), LocalScale = new(5, 5, 5), LocalAngles = new(0, 0, 350) };

        Near(new Vector3(2, 26, -5), child.Position);
        var point = new Vector3(0.5f, -0.25f, 1);
        Near(point, child.ToLocalPoint(child.ToWorldPoint(point)));

        child.Position = new Vector3(0, 0, 0);
        Near(Vector3.Zero, child.Position);
    }

    [Fact]
    public void UpMeansTheWorldsUpHoweverTheParentsAreTurned()
    {
        var parent = new ViewObject("parent") { LocalScale = new(2, 2, 1), LocalAngles = new(0, 0, 30) };
        var child = new ViewObject("child", parent) { Up = Vector3.UnitX };

        Near(Vector3.UnitX, child.Up);
        child.LocalScale = Vector3.Zero;
        Near(Vector3.UnitY, child.Up);
    }

    [Fact]
    public void AZeroInAScaleIsLegal()
    {
        var parent = new ViewObject("parent") { LocalScale = new(0, 1, 1) };
        var child = new ViewObject("child", parent) { LocalPosition = new(3, 4, 0) };

        Near(new Vector3(0, 4, 0), child.Position);
        Near(new Vector3(-3, 0, 0), child.ToLocalPoint(new Vector3(7, 4, 0)));
    }

    [Fact]
    public void BoundsHoldWhatIsActiveBelow()
    {
        Root.LocalPosition = new(100, 0, 0);
        Box("a", new(0, 0, 0), new(10, 20, 1));
        Box("b", new(50, 0, 0), new(10, 10, 1));
        Box("hidden", new(500, 0, 0), new(10, 10, 1)).Active = false;

        Assert.Equal(new Box2(-5, -10, 55, 10), Bounds.Of(Root));
        var sibling = new ViewObject("sibling") { LocalPosition = new(50, 0, 0), LocalScale = new(2, 1, 1) };
        Assert.Equal(new Box2(22.5f, -10, 52.5f, 10), Bounds.Of(Root, sibling));
    }

    private ViewObject Box(string name, Vector3 place, Vector3 size)
    {
        var box = new ViewObject(name, Root) { LocalPosition = place, LocalScale = size };
        box.Add<Blank>();
        return box;
    }

    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"expected {expected}, got {actual}");

    public sealed class Blank : Widget
    {
        protected override void Draw(Painter painter) => painter.DrawBox(Shape, painter.TintOf(this));
    }
}
