namespace Game.Tests.Data;

public sealed class DataStrTests : DataTest
{
    [Theory]
    [InlineData("a.b", "x")]
    [InlineData(" A.B ", "x")]
    [InlineData("a.b.c", "x")]
    [InlineData("a", "@_a")]
    [InlineData("a.C", "@_a.c")]
    [InlineData("number", "@_number")]
    public void ATextIsFoundByItsPath(string key, string expected)
    {
        UseTexts("""{"a":{"b":"x"},"number":5}""");

        Assert.Equal(expected, DataStr.getString(key));
    }

    [Theory]
    [InlineData("plain", new object?[] { "x", null, "y" }, "x-y-{2}")] // nothing takes no number
    [InlineData("plain", new object?[] { "{1}", 2.5, "{0}" }, "{1}-2.5-{0}")] // players choose their names
    [InlineData("plain", new object?[] { -1_250_000, 12.1f, 2000L }, "-1250000-12.1-2000")]
    [InlineData("missing", new object?[] { 5, null, "{0}" }, "@_missing (5, , {0})")]
    public void ValuesFillTheirPlaces(string key, object?[] values, string expected)
    {
        UseTexts("""{"plain":"{0}-{1}-{2}"}""");

        Assert.Equal(expected, DataStr.getString(key, values));
    }

    [Fact]
    public void AFractionHasTheMarkOfTheTextsLanguage()
    {
        Preferences.SetString(PlayerSettingsProxy.APP_LANG, "de");
        UseTexts("""{"bonus":"{0} von {1} Punkten"}""");

        Assert.Equal("0,1 von 12000 Punkten", DataStr.getString("bonus", 0.1f, 12_000));
    }

    [Fact]
    public void BuiltInTextsComeBeforeAllOthers()
    {
        Assert.Equal("Cancel", DataStr.getLocalString("common.Cancel"));
        Preferences.SetString(PlayerSettingsProxy.APP_LANG, "de");
        Assert.Equal("Abbrechen", DataStr.getLocalString("common.Cancel"));
        Preferences.SetString(PlayerSettingsProxy.APP_LANG, "fr");
        Assert.Equal("Cancel", DataStr.getLocalString("common.Cancel"));
        Assert.Equal("@_common.nothing", DataStr.getLocalString("common.Nothing"));
    }

    [Fact]
    public void ViewsShowTheServersTextsAndElseTheBuiltInOnes()
    {
        _ = DataStr.instance;
        Assert.Equal("Cancel", Views.TextOf("common.cancel"));

        UseTexts("""{"common":{"cancel":"Never mind"}}""");

        Assert.Equal("Never mind", Views.TextOf("common.cancel"));
        Assert.Equal("OK", Views.TextOf("common.ok"));
        Assert.Equal("@_common.nothing", Views.TextOf("common.nothing"));
    }

    [Fact]
    public void TenNewKeysMakeAReportDue()
    {
        _ = DataStr.instance;
        for (int i = 0; i < 9; i++)
            DataStr.getString($"key{i}");
        Assert.Equal(1, DataStr.GetStrKeyTick());

        DataStr.getString("key0");
        Assert.Equal(2, DataStr.GetStrKeyTick());

        DataStr.getString("key9");
        Assert.Equal(DataStr.GetStrKeyTime(), DataStr.GetStrKeyTick());

        DataStr.ResetCurrentStrKeyList();
        DataStr.getString("key1");
        Assert.Empty(DataStr.GetStrKeyCurrentList());
    }

    [Theory]
    [InlineData(1, 9999, "Item/9999", "Sword", "Sword")]
    [InlineData(1, 10000, "item_10000", "Shield", "Round")]
    [InlineData(4, 18001, "helmet", "@_item.name.18001", "@_item.name.18001")]
    [InlineData(2, 77, "Cards/126_126/77", "name", "desc")]
    [InlineData(3, 4, "VItem/3/4", "Gold", "Shiny")]
    [InlineData(3, 10000, "vitem_3_10000", "name", "desc")]
    public void EveryRewardHasAnIconANameAndADescription(int type, int id, string icon, string name, string desc)
    {
        UseTexts(
            """
            {"item":{"name":{"9999":"Sword","10000":"Shield"},
             "desc":{"10000":"Round"}},"vitem":{"name_3":{"sub_4":"Gold"},"desc_3":{"sub_4":"Shiny"}}}
            """);
        ApplicationFacade.Instance.RegisterProxy(new ItemProxy { itemList = [new() { itemId = 18001, imageName = "helmet" }] });
        string shownName = "name", shownDesc = "desc", shownIcon = "icon";

        ResourcePathConfig.ItemPathConfig(type, id, ref shownName, ref shownDesc, ref shownIcon);

        Assert.Equal((icon, name, desc), (shownIcon, shownName, shownDesc));
    }
}
