namespace Game.Tests.Ui.Tabs;

public sealed class TabTests : UiTest
{
    [Theory]
    [InlineData(1, "0 1 0")]
    [InlineData(-1, "0 0 0")]
    [InlineData(3, "1 0 0")]
    public void OneTabLooksSelected(int index, string selected)
    {
        var list = Show<UITabList>("<group flow='right 9'><with.UITabList/><markedTab text='A'/><markedTab text='B'/><markedTab text='C'/></group>");
        list.MarkAsSelected(0);
        list.MarkAsSelected(index);

        Assert.Equal(selected, string.Join(" ", list.Object.GetAll<UITab>().Select(tab => tab.sp_selected.Alpha)));
    }

    [Fact]
    public void ADisabledTabTakesNoTouchesUntilItIsBack()
    {
        var list = Show<UITabList>("<group><with.UITabList/><markedTab text='A'/></group>");
        var tab = list.Object.GetAll<UITab>()[0];
        string look = tab.sp_normal.SpriteName;
        list.DisableTab(0, true);
        list.DisableTab(5, true);
        Assert.Equal(("button_nest_disabled", false), (tab.sp_normal.SpriteName, tab.Get<TouchBox>()!.On));

        list.DisableTab(0, false);
        Assert.Equal((look, true), (tab.sp_normal.SpriteName, tab.Get<TouchBox>()!.On));
    }

    [Fact]
    public void TheCurrentTabGoesWhenAnotherComes()
    {
        var tabs = Show<SwitchTabsContainer>("""
            <group flow="right 9"><with.SwitchTabsContainer tabItems="a, b, c"/>
              <violetButton id="a" text="A"><with.SwitchTabItem/></violetButton>
              <violetButton id="b" text="B"><with.SwitchTabItem/></violetButton>
              <violetButton id="c" text="C"><with.SwitchTabItem/></violetButton>
            </group>
            """);
        foreach (var tab in tabs.TabItems)
            tab.TabsContainer = tabs;

        Host.Tap("B");
        Assert.Same(tabs.GetTab(1), tabs.CurrentTabItem);
        tabs.ShowTab(2);
        Assert.Same(tabs.GetTab(2), tabs.CurrentTabItem);
        tabs.Release();
        Assert.Null(tabs.CurrentTabItem);
    }

    [Fact]
    public void TheButtonThatWasSwitchedOnIsToldByItsNumber()
    {
        var choices = Show<UIToggleController>("""
            <group id="all" flow="right 20"><with.UIToggleController startIndex="10"/>
              <toggleTab text="A" group="all" isChecked="true"/><toggleTab text="B" group="all"/><toggleTab text="C" group="all"/>
            </group>
            """);
        var chosen = new List<int>();
        var ids = new List<object?>();
        choices.OnToggleSelected = chosen.Add;
        choices.toggles[2].SelectHandler += (_, args) => ids.Add(args.data);

        Host.Tap("C");
        Host.Tap("C");
        Host.Tap("B");

        Assert.Equal([12, 11], chosen);
        Assert.Equal([true, false], ids);
    }

    [Fact]
    public void TheFirstPageOpensByItselfAndOthersByTheirButtons()
    {
        var pages = Show<TabPanel>("<pages/>");
        pages.AddPage("a", "First", Content("one"));
        pages.AddPage("b", "Second", Content("two"));
        Assert.Equal("a", pages.CurrentPageID);

        Host.Tap("Second");
        Assert.Equal("b", pages.CurrentPageID);
        Assert.Equal(0, pages.SwapPanel.GetPageAt(1).Content!.LocalPosition.Y);
        Assert.NotEqual(0, pages.SwapPanel.GetPageAt(0).Content!.LocalPosition.Y);

        Assert.Throws<ArgumentException>("id", () => pages.AddPage("a", "Again", Content("three")));
        Assert.Throws<ArgumentOutOfRangeException>("index", () => pages.AddPageAt(5, "c", "Far", Content("four")));
        Assert.Throws<ArgumentNullException>("title", () => pages.AddPage("c", null, null));
        Assert.Throws<ArgumentException>("id", () => pages.RemovePage("x"));
        Assert.Equal(2, pages.Navigation.NumPages);

        static ViewObject Content(string name) => new(name);
    }
}
