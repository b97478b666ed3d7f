namespace Game.Tests.Base;

public sealed class UtilityTests
{
    [Theory]
    [InlineData("90", 90)]
    [InlineData("01:02:03", 3723)]
    [InlineData("1:00:00:00", 216000)]
    public void EachPartOfATimeCountsSixtyOfTheNext(string time, int seconds) => Assert.Equal(seconds, ZUtil.ParseTime(time));

    [Fact]
    public void BytesAreWrittenAsDigits()
    {
        byte[] bytes = [0x0A, 0x1B, 0x2C];
        Assert.Equal("3 Bytes: 0A 1B 2C ", ZUtil.Hex2Str(bytes));
        Assert.Equal("2 Bytes: 1B 2C ", ZUtil.Hex2Str(bytes, 1));
        Assert.Equal("null", ZUtil.Hex2Str(null));
        Assert.Equal("0A1B2C", ZUtil.ToHexString(bytes));
        Assert.Equal(0x80FF0001u, ZUtil.Color2Uint(new Color(1, 0, 1 / 255f, 128 / 255f)));
        Assert.Equal("d41d8cd98f00b204e9800998ecf8427e", ZUtil.getMD5Hash(""));
    }

    [Theory]
    [InlineData(10, 14)]
    [InlineData(13, 14)]
    [InlineData(14, 17)]
    [InlineData(16, 17)]
    public void TextsAreFilledUpToColumns(int length, int filled)
    {
        string text = new('x', length);
        Assert.Equal(text.PadRight(filled), ZUtil.FormatStringWithSubLength(text));
        Assert.Equal(text.PadLeft(filled), ZUtil.FormatStringWithSubLength(text, true));
    }

    [Fact]
    public void TextsAreTakenApart()
    {
        Assert.Equal("ab", ZUtil.filterInvalidUTF83Char("a😀b"));
        Assert.Equal(("c", "a"), (ZUtil.GetSubString("a/b/c"), ZUtil.GetSubString("a/b/c", 0)));
        Assert.Equal("\t|\t\t|{TAB1}", ZUtil.FixStringWithTab("{TAB}|{TAB2}|{TAB1}"));
    }

    [Fact]
    public void QueriesAreReadAndWritten()
    {
        Assert.Equal(new() { ["a"] = "1 ü", ["b"] = "" }, ZQueryString.Parse("https://x.example/?a=1+%C3%BC&b&&c=2=3"));
        Assert.Equal("a=%26&b+c=1", ZQueryString.StringifySorted(new Dictionary<string, object> { ["b c"] = 1, ["a"] = "&" }));
    }

    [Fact]
    public void AKeyFileHasRemarksAndLooseBlanks()
    {
        string file = Path.GetTempFileName();
        File.WriteAllText(file, "# x=1\r\n k = v = w \r\nnothing\r\n");
        var reader = new ZVReader(file);
        File.Delete(file);
        Assert.Equal(("v = w", null), (reader.getString("k"), reader.getString("# x")));
    }

    [Fact]
    public void ChosenSettingsOutliveAClearing()
    {
        using var host = new GameHost();
        Preferences.SetString("push", "on");
        Preferences.SetString("other", "gone");
        ZPreferences.backUp(["push", "missing"]);
        Preferences.DeleteAll();
        ZPreferences.reStore();
        Assert.Equal(("on", false, false), (Preferences.GetString("push"), Preferences.Has("other"), Preferences.Has("missing")));
    }
}
