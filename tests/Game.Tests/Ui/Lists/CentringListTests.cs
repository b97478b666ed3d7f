using System.Numerics;

namespace Game.Tests.Ui.Lists;

public sealed class CentringListTests : UiTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AfterADragOrTheWheelTheNearestEntryStandsInTheMiddleAndIsTold(bool byWheel)
    {
        var list = ShowList<CentreOnChild>(12);
        var told = list.Object.Parent!.Add<Listener>();
        list.MsgTarget = told.Object;
        list.FunName = nameof(Listener.Hear);

        if (byWheel)
        {
            Host.Tap(Middle);
            Pointer.Scroll(-2);
        }
        else
            Host.Drag(Middle, new Vector2(-130, 0));
        Host.Step(2);

        Assert.Equal(0, MiddleOf(list.centeredObject!), 1f);
        Assert.Equal(new CentreOnChild.CenterInfo(list.centeredObject!.Index, list.centeredObject.Name), told.Last);
        Assert.True(list.centeredObject.Index >= 2);
    }

    [Fact]
    public void TheWheelNamesItsEntryAtOnceAndStopsAtTheLast()
    {
        var list = ShowList<CentreOnChild>(12);
        Host.Tap(Middle);

        Pointer.Scroll(-3);
        Host.Step();
        var named = list.centeredObject!;
        Assert.True(MiddleOf(named) > 100);
        Host.Step(2);
        Assert.Same(named, list.centeredObject);
        Assert.Equal(0, MiddleOf(named), 1f);

        list.MoveIndex(11);
        Host.Step(2);
        Pointer.Scroll(-1);
        Host.Step(0.2f);
        Assert.Equal(0, MiddleOf(list.Object.Children[11]), 1f);
    }

    [Fact]
    public void AnEntryIsCentredByItsNumberIfThereIsOne()
    {
        var list = ShowList<CentreOnChild>(12);

        list.MoveIndex(7);
        Host.Step(2);
        Assert.Equal(0, MiddleOf(list.Object.Children[7]), 1f);

        list.MoveIndex(12);
        Assert.Null(list.centeredObject);
    }

    [Theory]
    [InlineData(4, -50, 1)]
    [InlineData(5, 0, 2)]
    [InlineData(9, 0, 1)]
    public void AShortListIsCentredAsAWhole(int count, float expected, int entry)
    {
        var list = ShowList<CentreOnChildEx>(count);
        Host.Step(2);

        Assert.Equal(expected, MiddleOf(list.Object.Children[entry]), 1f);
    }

    // The list begins in the middle of its window; the long one leaves its first entry out.
    private static T ShowList<T>(int count) where T : Component => Show<T>($"""
        <ScrollPanel size="400" clip="Hard" scale="1 0 0">
          <with.DragsPanel/>
          <Grid cellWidth="100" cellHeight="100">
            <with.{typeof(T).Name} {(typeof(T) == typeof(CentreOnChildEx) ? "startSkip='1' endSkip='1'" : "")}/>
            <group repeat="{count}" name="Entry"><Sprite spriteName="white" size="80"/></group>
          </Grid>
        </ScrollPanel>
        """);

    private static float MiddleOf(ViewObject entry) => Pointer.Camera!.ToScreen(entry.Position).X - Middle.X;

    public sealed class Listener : Component
    {
        public CentreOnChild.CenterInfo? Last;

        public void Hear(CentreOnChild.CenterInfo info) => Last = info;
    }
}
