using System.Numerics;

namespace Game.Tests.Ui.Lists;

public sealed class ScrollListTests : UiTest
{
    [Fact]
    public void ItemsStandBelowEachOtherAsHighAsTheyAre()
    {
        var list = Show<DScrollList>("""<DScrollList size="200 200" itemSpace="5"><scroll size="100%"/></DScrollList>""");
        ViewObject[] items = [Item(30), Item(50), Item(20), Item(40)];
        foreach (var item in items)
            list.AddItem(item);
        items[1].Active = false;
        list.ItemsAutoLayout();
        Assert.Equal([85, 55, 20], Middles());

        items[1].Active = true;
        var taken = list.RemoveItemAt(0, destroy: false);
        Assert.Same(items[0], taken);
        Assert.Equal([75, 35, 0], Middles());

        list.RemoveItem(items[1]);
        Assert.Equal([90, 55], Middles());
        list.RemoveAll();
        Assert.Empty(list.itemsList);

        IEnumerable<float> Middles() => list.itemsList.Where(item => item.Active).Select(item => item.LocalPosition.Y);
    }

    [Fact]
    public void AListWithoutAPanelMakesOne()
    {
        var list = Show<DScrollList>("<DScrollList/>");

        list.AddItem(Item(30));

        Assert.Equal("DragablePanel", list.dragPanel.Object.Name);
        Assert.Equal(new Vector4(300, -400, 600, 800), list.dragPanel.ClipRange);
        Assert.Equal(-15, list.itemsList[0].LocalPosition.Y);
    }

    [Theory]
    [InlineData(2, 200)]
    [InlineData(10, 400)]
    public void ShortContentCountsAsOneWindow(int items, float height)
    {
        var list = Show<DScrollList>("""<DScrollList size="200 200"><scroll size="100%"/></DScrollList>""");
        for (int i = 0; i < items; i++)
            list.AddItem(Item(40));

        list.UpdateBounds();

        Assert.Equal(height, list.dragPanel.bounds.Height);
        Assert.Equal(100, list.dragPanel.bounds.Top);
    }

    [Theory]
    [InlineData(5, 5)]
    [InlineData(99, 9)] // the last one, not a way without end
    public void TheAskedItemComesToTheFocus(int asked, int expected)
    {
        var list = ShowTrack();
        var heard = new List<ViewObject>();
        list.focusCallback = heard.Add;

        list.focusIndexAlways = asked;
        Host.WaitFor(() => list.isFocusInAlways);

        Assert.Equal(expected, list.focusIndex);
        Assert.Same(list.itemsList[expected], heard[^1]);
        Assert.True(list.itemsList[expected].LocalScale.X > list.itemsList[expected - 2].LocalScale.X);

        list.focusIndexAlways = -1;
        list.ResetFocus();
        Host.Step(1);
        Assert.Equal(0, list.focusIndex);
    }

    [Fact]
    public void ADragLeadsToAnotherItemButTheAskedOneComesBack()
    {
        var list = ShowTrack();
        Host.Step(1);

        Host.Drag(Middle + new Vector2(80, 0), new Vector2(-160, 0));
        Host.Step(3);
        int reached = list.focusIndex;
        Assert.NotEqual(0, reached);
        // At rest exactly there.
        float place = list.dragPanel.LocalPosition.X;
        Host.Step(0.5f);
        Assert.Equal(place, list.dragPanel.LocalPosition.X, 0.1f);

        list.focusIndexAlways = 0;
        Host.WaitFor(() => list.isFocusInAlways);
        Assert.Equal(0, list.focusIndex);

        Host.Drag(Middle + new Vector2(80, 0), new Vector2(-160, 0));
        Assert.False(list.isFocusInAlways);
    }

    [Fact]
    public void TheWheelLeadsToAnotherItemButTheAskedOneComesBack()
    {
        var list = ShowTrack();
        Host.Tap(Middle);

        Pointer.Scroll(-2);
        Host.Step(3);
        Assert.NotEqual(0, list.focusIndex);

        list.focusIndexAlways = 0;
        Host.WaitFor(() => list.isFocusInAlways);
        float place = list.dragPanel.LocalPosition.X;
        Pointer.Scroll(-2);
        Host.Step(3);
        Assert.Equal(place, list.dragPanel.LocalPosition.X, 1f);
    }

    [Fact]
    public void ACommonListKeepsItsItems()
    {
        var list = Show<CommonList>("""
            <CommonList defaultPoolSize="5">
              <with.Table columns="1"/>
              <PoolItemSample field="ItemPrefab" template="true" size="100 40">
                <text field="text" text="?"/>
                <icon field="mark" of="icon_star"/>
              </PoolItemSample>
            </CommonList>
            """);

        list.SetContent(["a", "b", "c"]);
        Assert.Equal(["a", "b", "c"], Host.Texts);
        Assert.Equal(5, list.Object.Children.Count);
        Assert.False(list.Object.Children[0].Get<PoolItemSample>()!.mark.Active);

        list.SetContent(["a", "b", "c", "d", "e", "f", "g"], 1.5f);
        Assert.Equal(7, Host.Texts.Count);
        Assert.True(list.Object.Children[6].Get<PoolItemSample>()!.mark.Active);
        Assert.True(list.Object.Children[6].LocalPosition.Y < list.Object.Children[5].LocalPosition.Y);

        list.SetContent(null);
        Assert.Empty(Host.Texts);
    }

    [Fact]
    public void ATouchedRowTellsItsElement()
    {
        Host.Show("Gallery/ScrollLists");
        Host.Step();

        Host.Tap("Topic 2");
        Assert.Contains("Touched: 2", Host.Texts);

        // Whoever drags a row scrolls, and touches nothing.
        Host.Drag("Topic 4", new Vector2(0, 90));
        Assert.True(Host.Get<DScrollList>("menu").dragPanel.LocalPosition.Y > 50);
        Assert.DoesNotContain("Touched: 4", Host.Texts);
    }

    private HScrollListFocus ShowTrack()
    {
        var list = Show<HScrollListFocus>("""
            <HScrollListFocus size="400 100" itemOffsetX="-40"><scroll size="100%" panel.scale="1 0 0"/></HScrollListFocus>
            """);
        for (int i = 0; i < 10; i++)
            list.AddItem(Item(60));
        return list;
    }

    // 60 wide, with its origin in the middle.
    private static ViewObject Item(float height)
    {
        var item = new ViewObject("Item");
        var ground = new ViewObject("Ground", item) { LocalScale = new Vector3(60, height, 1) };
        ground.Add<Sprite>().SpriteName = "row";
        return item;
    }
}
