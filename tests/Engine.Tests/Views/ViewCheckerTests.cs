using Host;
using LocalServer.World;

namespace Engine.Tests.Views;

public sealed class ViewCheckerTests : ViewTest
{
    [Theory]
    [InlineData("""<StallWiev/>""", "There is no class or look StallWiev. Did you mean StallView?")]
    [InlineData("""<ShopRow scale="big"/>""", """scale="big" should be a Single""")]
    [InlineData("""<Sprite kind="square"/>""", """Kind="square" should be one of Simple, Sliced, Tiled, Filled""")]
    [InlineData("""<Sprite color="reddish"/>""", """Color="reddish" should be a colour: "#FFE9A0" or a name from the looks""")]
    [InlineData("""<group at="left"/>""", """at="left" should be two or three numbers: "x y" or "x y z" """)]
    [InlineData("""<group text="Hi"/>""", "A group has no text")]
    [InlineData("""<ShopRow><Sprite field="titel"/></ShopRow>""", "No component above has a field titel. Did you mean title?")]
    [InlineData("""<ShopRow><Sprite field="title"/></ShopRow>""", "ShopRow.title takes a Label, not this element")]
    [InlineData("""<ShopRow title="label"/>""", "No element has the id label")]
    [InlineData("""<ShopRow><Sprite click="Buy"/></ShopRow>""", "No component above has a method Buy")]
    [InlineData(
        """<group><with.ClipPlayer><Clip><ClipEvent method="Buy"/></Clip></with.ClipPlayer></group>""", "No component above has a method Buy")]
    [InlineData(
        """<ShopRow><group><with.TweenAlpha field="titel"/></group></ShopRow>""", "No component above has a field titel. Did you mean title?")]
    [InlineData("""<ShopRow><Label><with.TweenAlpha field="title"/></Label></ShopRow>""", "ShopRow.title takes a Label, not this element")]
    [InlineData("""<StallView/>""", """StallView.closeButton is not filled: mark an element inside with field="closeButton" """)]
    [InlineData("""<ShopRow forgotten="1"/>""", "ShopRow.Forgotten is lost when the view is copied; mark its field with [Copied]")]
    [InlineData("""<part view="Nowhere"/>""", """There is no view file "Nowhere" """)]
    [InlineData("""<part view="Loop"/>""", "\"part\" uses itself")]
    [InlineData("""<Sprite><Label/></Sprite>""", "A Sprite has no elements inside, for its size is their scale; put them together in a group")]
    [InlineData("""<part view="Row" lable.text="Hi"/>""", "Nothing inside part has the id lable")]
    public void WrongNamesAreToldWithTheirLine(string element, string message)
    {
        Write("Loop.xml", """<part view="Loop"/>""");
        Write("Row.xml", """<group><Label id="label"/></group>""");

        var problem = Assert.Single(ViewChecker.CheckText("Shop.xml", $"<group>\n\n  {element}\n</group>"));

        Assert.Equal(new ViewProblem("Shop.xml", 3, message.TrimEnd()), problem);
    }

    [Theory]
    [InlineData("""<part view="Nest"/>""")]
    [InlineData("""<part view="Egg"/>""")]
    public void AFileThatHoldsItselfIsTold(string inside)
    {
        Write("Nest.xml", $"<group>{inside}{inside}</group>");
        Write("Egg.xml", """<group><part view="Nest"/></group>""");

        var problems = ViewChecker.Check("Nest");

        Assert.Equal(2, problems.Count);
        Assert.All(problems, problem => Assert.Equal("\"part\" uses itself", problem.Message));
    }

    [Fact]
    public void ATextWithoutAKeyInTheLanguageIsTold()
    {
        Write("Shop.xml", """<group><Label text="@shop.title"/><Label text="@shop.nothing"/></group>""");

        var problem = Assert.Single(ViewChecker.Check("Shop", key => key == "shop.title" ? "Shop" : null));

        Assert.Equal("There is no text \"shop.nothing\"", problem.Message);
    }

    [Fact]
    public void TextThatIsNoXmlIsToldWithItsLine()
    {
        var problem = Assert.Single(ViewChecker.CheckText("Shop.xml", "<group>\n<Sprite>\n</group>"));

        Assert.Equal(("Shop.xml", 3), (problem.File, problem.Line));
    }

    [Fact]
    public void AllViewFilesAreRight()
    {
        Furnishing.Install();

        Assert.Empty(
            ViewChecker.CheckAll(static key => LocalServer.World.World.Load().FindText(key.ToLowerInvariant(), TextBook.English) ?? BuiltIn(key)));
    }

    /// <summary>The first screens come up before the server's texts do.</summary>
    private static string? BuiltIn(string key) => DataStr.getLocalString(key) is var text && DataStr.IsMissing(text) ? null : text;
}
