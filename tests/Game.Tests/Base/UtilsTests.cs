using System.IO.Compression;
using System.Text;

namespace Game.Tests.Base;

public sealed class UtilsTests
{
    public static TheoryData<string, string> Times => new()
    {
        { Utils.ts2HMTime(0, 8), "08:00" },
        { Utils.ts2HMTime(0, -5), "19:00" },
        { Utils.ts2HMS(90061), "1:01:01" },
        { Utils.ts2HMS(3599), "0:59:59" },
        { Utils.ts2HSMWithUnit(3725), "1H02M05S" },
        { Utils.ts2HSMWithUnit(3725, " ", false), "1H 2M 5S" },
        { Utils.ts2HSMWithUnit(90000), "25H00M00S" },
        { Utils.ts2HM(3725), "1h 02m" },
        { Utils.ts2HM(30), "0h 01m" },
        { Utils.ts2HM(7200), "2h 01m" },
        { Utils.ts2DHM(90061), "1d 1h 1m" },
        { Utils.FormatDowncountByHour(90061), "25:01:01" },
        { Utils.FormatDowncountByHour(5), "00:00:05" },
        { Utils.GetDays(3600), "<1" },
        { Utils.GetDays(86400), "1" },
        { Utils.GetDays(0), "0" },
        { Utils.tzString(8) + Utils.tzString(-5), "+8-5" },
    };

    [Theory]
    [MemberData(nameof(Times))]
    public void TimesReadAsUsual(string text, string expected) => Assert.Equal(expected, text);

    [Fact]
    public void HalfSecondsGoToTheEvenNeighbour() =>
        Assert.Equal((0, 2), (Utils.ToUnixTime(DateTime.UnixEpoch.AddSeconds(0.5)), Utils.ToUnixTime(DateTime.UnixEpoch.AddSeconds(1.5))));

    [Theory]
    [InlineData("ab_1", true, false)]
    [InlineData("Ünïön", true, true)]
    [InlineData("ab c", false, false)]
    public void GuildNamesHaveLettersOfAnyScript(string name, bool isName, bool isTitle) =>
        Assert.Equal((isName, isTitle), (Utils.IsValidGuildString(name), Utils.IsValidGuildTitleName(name)));

    [Fact]
    public void DamagedDataGivesWhatCameBefore()
    {
        string text = string.Concat(Enumerable.Range(0, 20000));
        using var packed = new MemoryStream();
        using (var writer = new GZipStream(packed, CompressionLevel.Fastest, leaveOpen: true))
            writer.Write(Encoding.UTF8.GetBytes(text));
        byte[] gzip = packed.ToArray();

        Assert.Equal(text, Utils.DecompressToStr(gzip, gzip.Length));
        string part = Utils.DecompressToStr(gzip, gzip.Length / 2);
        Assert.StartsWith(part, text);
        Assert.NotEmpty(part);
        Assert.Empty(Utils.Decompress([1, 2, 3], 3));
    }

    [Fact]
    public void AListShowsAnItemForEachPieceOfData()
    {
        var place = new ViewObject("List");
        var template = new ViewObject("Item").Add<Label>();
        var items = new List<Label>();

        Fill("a", "b", "c", "d");
        Fill("x", "y");
        Assert.Equal(["x", "y"], items.Where(i => i.Object.Active).Select(i => i.Text));
        Assert.Equal(4, items.Count);

        Fill(null);
        Assert.DoesNotContain(items, i => i.Object.Active);

        void Fill(params string[]? data) => Utils.SetListContent(template, place, items, data, (_, item, text) => Utils.SetLabel(item, text));
    }

    [Fact]
    public void APanelReachesToTheScreensLowerEdge()
    {
        var panel = new ViewObject("Panel").Add<Panel>();
        panel.ClipRange = new System.Numerics.Vector4(300, -200, 500, 200);

        Utils.InitPanelClipRangeByScreenHeight(panel);

        Assert.Equal(new System.Numerics.Vector4(300, -410, 500, 620), panel.ClipRange);
    }
}
