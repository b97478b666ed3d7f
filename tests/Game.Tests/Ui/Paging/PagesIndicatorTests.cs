namespace Game.Tests.Ui.Paging;

public sealed class PagesIndicatorTests : UiTest
{
    [Theory]
    [InlineData(5, true, 5, false)]
    [InlineData(12, false, 8, false)]
    [InlineData(12, true, 0, true)]
    public void ManyPagesGetAScrollBar(int pages, bool showScroll, int marks, bool hasBar)
    {
        var indicator = Show<PagesIndicator>("<part view='Gallery/PageMarks'/>");
        indicator.Init(pages, indicator.Object, null, 8, showScroll);
        indicator.SetPage(20);

        var icons = indicator.Object.GetAll<Sprite>().FindAll(sprite => sprite.Object.Name == "_ICON_");
        Assert.Equal(marks, icons.Count);
        Assert.Equal(marks - 1, icons.FindIndex(icon => icon.Alpha == 1));
        Assert.Equal(hasBar, indicator.GetInChildren<ScrollBar>() != null);
    }
}
