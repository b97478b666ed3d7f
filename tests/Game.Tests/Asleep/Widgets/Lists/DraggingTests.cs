using System.Numerics;
using Game.Tests.Ui;

namespace Game.Tests.Asleep.Widgets.Lists;

public sealed class DraggingTests : UiTest
{
    [Theory]
    [InlineData("1 0 0", 5, 3, "scroll")]
    [InlineData("1 0 0", 5, 25, "take")]
    [InlineData("1 0 0", 0.5f, 0, "take")]
    [InlineData("0 1 0", 3, 5, "scroll")]
    [InlineData("1 1 0", 5, 0, "take")]
    public void TheFirstStepTellsWhetherAnEntryScrollsOrIsTaken(string scale, float x, float y, string expected)
    {
        Views.AddClasses(typeof(Entry).Assembly);
        var entry = Show<Entry>($"<ScrollPanel scale='{scale}' size='300' clip='Hard'><DraggingTests.Entry touch='true' size='100'/></ScrollPanel>");
        var panel = entry.GetInParents<ScrollPanel>()!;

        Pointer.Feed(Middle, true);
        Host.Step();
        Pointer.Feed(Middle + new Vector2(x, y), true);
        Host.Step();
        Assert.Equal(expected == "scroll", panel.isPressDown);
        Pointer.Feed(Middle + new Vector2(x, y + 4), true);
        Pointer.Feed(Middle + new Vector2(x, y + 4), false);
        Host.Step();

        Assert.Equal(expected == "scroll" ? "" : "start, (0, 4), drop", string.Join(", ", entry.Heard));
        Assert.False(panel.isPressDown);
    }

    [Fact]
    public void ADroppedThingReachesItsDestinationAndGoesBack()
    {
        var gem = Show<DragHelper>("""
            <group size="600">
              <DragHelper touch="true" size="60" at="-200 0" destination="chest"/>
              <group id="chest" touch="true" size="100" at="200 0"/>
            </group>
            """);
        var heard = new List<string>();
        gem.dragIn = () => heard.Add("in");
        gem.dragFinished = below => heard.Add(below.Name);
        gem.onClick = _ => heard.Add("click");
        var place = Middle - new Vector2(200, 0);

        Host.Tap(place);
        Assert.Equal(["click"], heard);

        heard.Clear();
        Host.Drag(place, new Vector2(390, 0));
        Assert.Equal(["chest", "in"], heard);
        Assert.InRange(gem.LocalPosition.X, -100, 200);
        Host.Step(0.4f);
        Assert.Equal(new Vector3(-200, 0, 0), gem.LocalPosition);
    }

    public sealed class Entry : ZfDraggablePanelContent
    {
        public readonly List<string> Heard = [];

        protected override void OnDragStart() => Heard.Add("start");

        protected override void OnDragging(Vector2 step) => Heard.Add($"({step.X:0}, {step.Y:0})");

        protected override void OnDragDrop() => Heard.Add("drop");
    }
}
