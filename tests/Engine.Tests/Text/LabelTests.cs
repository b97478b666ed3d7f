using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Text;

public sealed class LabelTests : TextTest
{
    [Theory]
    [InlineData("one two three", "one two", 0, "one two\nthree")]
    [InlineData("[FF0000]one[-] two three", "one two", 0, "one two\nthree")]
    [InlineData("one   two", "one", 0, "one\ntwo")]
    [InlineData("  nine         blanks ", null, 0, "  nine         blanks ")]
    [InlineData("\n\na\r\n\nb\n", "a", 0, "\n\na\n\nb\n")]
    [InlineData("aaaaaaa b", "aaa", 0, "aaa\naaa\na b")]
    [InlineData("red-haired -5", "haired", 0, "red-\nhaired\n-5")]
    [InlineData("你好，世界", "你好", 0, "你\n好，\n世界")]
    [InlineData("one two three four", "one two", 2, "one two\nthree…")]
    [InlineData("one\ntwo", null, 1, "one…")]
    [InlineData("one two", "one two", 1, "one two")]
    public void Wraps(string text, string? fitting, int maxLines, string shown)
    {
        var label = MakeLabel(text);
        label.MaxLines = maxLines;
        label.LineWidth = fitting == null ? 0 : WidthOf(fitting);

        Assert.Equal(shown, label.LaidOutText);
    }

    [Theory]
    [InlineData("[ff0000]a[-]b", "ab")]
    [InlineData("[-]a[-]", "a")]
    [InlineData("[460000]2[FFffff]/3", "2/3")]
    [InlineData("[FF00", "[FF00")]
    [InlineData("[FF0000", "[FF0000")]
    [InlineData("[World] [x0x0x0]", "[World] [x0x0x0]")]
    [InlineData("[url=http://a.b/]go[/url]!", "go!")]
    [InlineData("[url=http://a.b/", "[url=http://a.b/")]
    [InlineData("[/url]a", "a")]
    [InlineData("[", "[")]
    public void MarksAreNotShown(string text, string shown)
    {
        var label = MakeLabel(text);
        Assert.Equal(shown, label.LaidOutText);

        label.Markup = false;
        Assert.Equal(text, label.LaidOutText);
    }

    [Fact]
    public void WhatPlayersWroteMarksNothing()
    {
        var label = MakeLabel($"[FF0000]{Label.Quote("[-][url=a.b]Bo[")}[-] left");
        Assert.Equal("[-][url=a.b]Bo[ left", label.LaidOutText);

        label.Markup = false;
        label.Text = Label.Quote("[Bo]");
        Assert.Equal("[Bo]", label.LaidOutText);
    }

    [Fact]
    public void SizeIsRightAtOnce()
    {
        var label = MakeLabel(null, new ViewObject("Hidden", Root) { Active = false });
        Assert.Equal(Vector2.Zero, label.RelativeSize);

        label.Text = "[FF0000]one[-] two";
        float width = Fonts.Default.WidthOf("one two");
        Assert.Equal(width, label.RelativeSize.X, 0.001f);
        float line = label.RelativeSize.Y;

        label.LineWidth = WidthOf("one");
        Assert.Equal(Fonts.Default.WidthOf("one"), label.RelativeSize.X, 0.001f);
        Assert.Equal(line * 2, label.RelativeSize.Y, 0.001f);

        label.LocalScale = new Vector3(Size / 3f, Size / 3f, 1);
        Assert.Equal(line, label.RelativeSize.Y, 0.001f);

        label.LocalScale = new Vector3(Size, Size, 1);
        label.ShrinkToFit = true;
        Assert.Equal("one two", label.LaidOutText);
        Assert.Equal(label.LineWidth, label.PixelSize.X, 0.01f);

        label.LocalScale = Vector3.Zero;
        Assert.Equal(width, label.RelativeSize.X, 0.001f);
    }

    [Fact]
    public void ThePrintedSizeCountsZoomAndShrinking()
    {
        var label = MakeLabel("one two", new ViewObject("Zoomed", Root) { LocalScale = new Vector3(0.5f, 0.5f, 1) });
        Assert.Equal(Size / 2f, label.PrintedSize, 0.001f);

        label.LineWidth = WidthOf("one two") * 4 / 5;
        label.ShrinkToFit = true;
        Assert.Equal(Size * 0.4f, label.PrintedSize, 0.2f);
    }

    [Fact]
    public void AWordALittleTooLongShrinksRatherThanBreaks()
    {
        var label = MakeLabel("Freundschaftspunkte");
        label.LineWidth = (int)(label.PixelSize.X * 0.85f);
        label.MaxLines = 2;
        label.ShrinkToFit = true;

        Assert.Equal("Freundschaftspunkte", label.LaidOutText);
    }

    [Fact]
    public void FiguresStandAsHighAsCapitals()
    {
        var label = MakeLabel("E1234567890E");
        label.Font = "Display";
        label.LocalScale = new Vector3(100, 100, 1);
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
        using var pixels = surface.PeekPixels();

        int[] inked = [.. Enumerable.Range(0, 150).Where(y => Enumerable.Range(0, Screen.Width).Any(x => pixels.GetPixelColor(x, y).Red > 128))];
        Assert.InRange(inked[^1] - inked[0], 70, 84);
    }

    [Fact]
    public void ColorsReachTheirLetters()
    {
        var label = MakeLabel("[FF0000]M[00ff00]M[-]M[-]M[0000FF]M");
        label.Font = "Bold";
        label.LocalScale = new Vector3(100, 100, 1);
        label.OutlineWidth = 1;
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
        using var pixels = surface.PeekPixels();

        float width = Fonts.Get("Bold").WidthOf("M") * 100;
        string found = string.Concat(Enumerable.Range(0, 5).Select(n => CommonColor(pixels, (int)(n * width), (int)width)));

        Assert.Equal("rgrwb", found);
    }

    [Theory]
    [InlineData("#FFF6E0", 0xFFFF7A6B)]
    [InlineData("#4A2C10", 0xFFB3261E)]
    public void PureRedCanBeReadOnNightAndParchment(string letters, uint drawn)
    {
        var label = MakeLabel("[FF0000]M");
        label.LocalScale = new Vector3(100, 100, 1);
        label.Color = Color.Parse(letters);
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));

        Display.Draw(surface.Canvas, Screen.Width, Screen.Height);

        using var pixels = surface.PeekPixels();
        Assert.Contains(Enumerable.Range(0, 100), x => pixels.GetPixelColor(x, 70) == new SKColor(drawn));
    }

    [Theory]
    [InlineData(0, "a.b")]
    [InlineData(1, "a.b")]
    [InlineData(2, null)]
    public void LinksAreTappedOnEachOfTheirLines(int line, string? address)
    {
        var label = MakeLabel("[url=a.b]one two[/url] three");
        label.LineWidth = WidthOf("three");
        string? tapped = null;
        label.LinkClicked += a => tapped = a;

        Tap(5, (line + 0.5f) * label.PixelSize.Y / 3);

        Assert.Equal(address, tapped);
    }

    [Fact]
    public void LinksOpenInTheBrowserWhenNobodyListens()
    {
        var opener = Browser.Opener;
        Uri? opened = null;
        Browser.Opener = address => (opened = address) != null;
        MakeLabel("See [url=https://a.b/c]this");

        Tap(WidthOf("See t"), 10);

        Browser.Opener = opener;
        Assert.Equal("https://a.b/c", opened?.AbsoluteUri);
    }

    [Fact]
    public void CopiesShowTheirOwnText()
    {
        var label = MakeLabel("one");
        Assert.Equal("one", label.LaidOutText);

        var copy = label.CopyInPlace(Root);
        copy.Text = "two three";

        Assert.Equal("one", label.LaidOutText);
        Assert.Equal("two three", copy.LaidOutText);
    }

    /// <summary>The colour that covers most of a letter, by its first character; white without a mark.</summary>
    private static char CommonColor(SKPixmap pixels, int left, int width)
    {
        var all = from x in Enumerable.Range(left, width)
                  from y in Enumerable.Range(0, 125)
                  let color = pixels.GetPixelColor(x, y)
                  where Math.Max(color.Red, Math.Max(color.Green, color.Blue)) > 200
                  group color by (color.Red > 200, color.Green > 200, color.Blue > 200) into same
                  orderby same.Count() descending
                  select same.Key;
        return all.First() switch { (true, true, true) => 'w', (true, _, _) => 'r', (_, true, _) => 'g', _ => 'b' };
    }
}
