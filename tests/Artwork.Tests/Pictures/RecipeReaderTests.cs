using Artwork.Pictures;

namespace Artwork.Tests.Pictures;

public sealed class RecipeReaderTests
{
    [Theory]
    [InlineData("shop_chest", "a recipe needs a name and a kind")]
    [InlineData("shop_chest picture", "there is no kind \"picture\"")]
    [InlineData("shop_chest icon glyph=Chesst", "there is no glyph \"Chesst\"")]
    [InlineData("shop_chest icon colour=red", "there is no option \"colour\"")]
    [InlineData("shop_chest icon gold", "\"gold\" is not of the form option=value")]
    [InlineData("shop_chest icon tone=golden", "there is no tone \"golden\"")]
    [InlineData("shop_chest icon hue=warm", "\"warm\" is no number")]
    [InlineData("shop_chest icon size=0x20", "is no size")]
    [InlineData("shop_chest icon size=999999", "is no size")]
    [InlineData("shop_chest icon frame=7", "there is no PictureFrame \"7\"")]
    [InlineData("shop_chest background parts=sky,see", "there is no part \"see\"")]
    [InlineData("shop_chest = shop_box", "there is no recipe \"shop_box\" to copy")]
    public void MistakesAreReportedWithFileAndLineAndLeaveTheRestAlone(string line, string message)
    {
        var reports = new List<string>();
        var reader = new RecipeReader(reports.Add);
        reader.Read("Shop/Pictures.txt", ["# goods", "", line, "shop_key icon glyph=Key"]);

        var recipe = Assert.Single(reader.Finish());
        Assert.Equal("shop_key", recipe.Pattern);
        string report = Assert.Single(reports);
        Assert.StartsWith("Shop/Pictures.txt:3: ", report);
        Assert.Contains(message, report);
    }

    [Fact]
    public void ACopyTakesALookFromALaterFileAndChangesPartOfIt()
    {
        var reader = new RecipeReader(Assert.Fail);
        reader.Read("a", ["big,huge = small size=200x100"]);
        reader.Read("b", ["small icon glyph=Key tone=gold size=20"]);

        var copies = reader.Finish().Where(r => r.Pattern != "small").ToList();
        Assert.Equal(["big", "huge"], copies.Select(r => r.Pattern));
        Assert.All(copies, r =>
            Assert.Equal(("icon", "Key", "gold", 200, 100), (r.Kind, r.Look.Glyph, r.Look.Tone, r.Look.Size.Width, r.Look.Size.Height)));
    }
}
