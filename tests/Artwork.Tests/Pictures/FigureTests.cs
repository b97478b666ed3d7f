using Artwork.Pictures;
using SkiaSharp;

namespace Artwork.Tests.Pictures;

public sealed class FigureTests
{
    [Fact]
    public void TheOpeningsOfAFigureAreFilledWithInk()
    {
        using var picture = Draw("figure glyph=dice-six-faces-one tone=white size=100");

        var (pip, face) = (picture.GetPixel(50, 50), picture.GetPixel(25, 25));
        Assert.Equal(255, pip.Alpha);
        Assert.True(pip.Red < 40 && face.Red > 200, $"{pip} on {face}");
    }

    [Fact]
    public void MirroredPiecesArePaintedToo()
    {
        using var picture = Draw("figure glyph=ophanim tone=white size=100");

        var (leftWing, rightWing) = (picture.GetPixel(18, 9), picture.GetPixel(81, 9));
        Assert.All([leftWing, rightWing], wing => Assert.True(wing.Red > 150, $"{wing}"));
    }

    [Theory]
    [InlineData("hydra")]
    [InlineData("crowned-skull")]
    [InlineData("mammoth")]
    [InlineData("octopus")]
    [InlineData("jellyfish")]
    [InlineData("mimic-chest")]
    public void ABossEndsBeforeTheEdgeOfItsPicture(string glyph)
    {
        using var picture = Draw($"boss glyph={glyph} tone=red size=108x152");

        var sides = Enumerable.Range(0, picture.Height).SelectMany(y => new[] { picture.GetPixel(0, y), picture.GetPixel(picture.Width - 1, y) });
        var ends = Enumerable.Range(0, picture.Width).SelectMany(x => new[] { picture.GetPixel(x, 0), picture.GetPixel(x, picture.Height - 1) });
        Assert.InRange(sides.Concat(ends).Max(pixel => pixel.Alpha), 0, 16);
        Assert.Contains(picture.Pixels, pixel => pixel.Alpha == 255);
    }

    [Theory]
    [InlineData("hydra")]
    [InlineData("jellyfish")]
    public void WhatABossComesOutOfHasTheColourOfThePlace(string glyph)
    {
        using var picture = Draw($"boss glyph={glyph} tone=red size=270x380");

        // Before its foot there are stones or mist, and the creature isn't seen there.
        var ground = Enumerable.Range(60, 150).Select(x => picture.GetPixel(x, 332)).ToList();
        Assert.InRange(ground.Average(pixel => pixel.Alpha), 60, 200);
        Assert.Equal(255, picture.GetPixel(135, 250).Alpha);
    }

    [Theory]
    [InlineData("cook")]
    [InlineData("hound")]
    [InlineData("old-king")]
    public void OnALargeCardTheFrameCutsAFigureOffThatFillsIt(string glyph)
    {
        using var picture = Draw($"cardcreature glyph={glyph} tone=red size=480x720");

        var (top, bottom) = RowsOf(picture);
        Assert.InRange(top, 40, picture.Height / 3);
        Assert.Equal(picture.Height - 1, bottom);
    }

    [Theory]
    [InlineData("ghost")]
    [InlineData("wasp-sting")]
    public void OnALargeCardWhatFloatsIsSeenFromTopToBottom(string glyph)
    {
        using var picture = Draw($"cardcreature glyph={glyph} tone=blue size=480x720");

        var (top, bottom) = RowsOf(picture);
        Assert.True(top > 40, $"starts at {top}");
        Assert.True(bottom < picture.Height * 0.9f, $"ends at {bottom}");
    }

    [Theory]
    [InlineData("snail")]
    [InlineData("cook")]
    [InlineData("tortoise")]
    [InlineData("candle-holder")]
    public void AFigureLeavesItsCardFromWhereItIsSeenThere(string glyph)
    {
        // Both show the card 195 pixels wide, and the figure's picture ends at the plate.
        using SKBitmap card = Draw($"card glyph={glyph} tone=red size=195x293"), figure = Draw($"cardcreature glyph={glyph} tone=red size=271x176");
        const int aside = (271 - 195) / 2, above = 176 - 168;

        int[] differences = [.. from x in Enumerable.Range(10, 175)
                                from y in Enumerable.Range(50, 100)
                                where figure.GetPixel(x + aside, y + above).Alpha == 255
                                select Math.Abs(card.GetPixel(x, y).Green - figure.GetPixel(x + aside, y + above).Green)];
        Assert.True(differences.Length > 2000, $"{differences.Length} pixels");
        Assert.InRange(differences.Average(), 0, 10);
    }

    [Theory]
    [InlineData("woman-elf-face")]
    [InlineData("spectre")]
    public void ATreeOrADoorStaysInTheCardThatItsFigureLeaves(string glyph)
    {
        using SKBitmap card = Draw($"card glyph={glyph} tone=red size=195x293"), left = Draw($"cardempty glyph={glyph} tone=red size=195x293"),
            bare = Draw("cardempty glyph=cook tone=red size=195x293"), figure = Draw($"cardcreature glyph={glyph} tone=red size=271x176");
        const int aside = (271 - 195) / 2, above = 176 - 168;

        (int X, int Y)[] around = [.. from x in Enumerable.Range(10, 175)
                                      from y in Enumerable.Range(20, 130)
                                      where figure.GetPixel(x + aside, y + above).Alpha == 0
                                      select (x, y)];
        Assert.True(around.Length > 500, $"{around.Length} pixels");
        Assert.InRange(around.Average(at => DifferenceFrom(left, at)), 0, 6);
        Assert.True(around.Average(at => DifferenceFrom(bare, at)) > 20);

        int DifferenceFrom(SKBitmap other, (int X, int Y) at) => Math.Abs(card.GetPixel(at.X, at.Y).Green - other.GetPixel(at.X, at.Y).Green);
    }

    [Theory]
    [InlineData("figure", false)]
    [InlineData("boss", true)]
    public void ABossLooksToTheLeftAlsoIfItsFigureDoesNot(string kind, bool isLeft)
    {
        using var picture = Draw($"{kind} glyph=duck tone=red size=120");

        int crown = Array.FindIndex(picture.Pixels, pixel => pixel.Alpha == 255) % picture.Width;
        Assert.Equal(isLeft, crown < picture.Width / 2);
    }

    [Theory]
    [InlineData("village")]
    [InlineData("oak")]
    [InlineData("cook")]
    [InlineData("bee")]
    public void AFigureMayHaveNoRoom(string glyph)
    {
        using var picture = Draw($"figure glyph={glyph} size=3x160");

        Assert.Equal(3, picture.Width);
    }

    [Fact]
    public void AnIconPaintsWhatHasNoOutline()
    {
        using SKBitmap gate = Draw("icon glyph=gem-gate tone=red size=60"), star = Draw("icon glyph=StarFourPoints tone=red size=60");

        Assert.NotEqual(star.Pixels, gate.Pixels);
    }

    /// <summary>The first and the last with something that isn't see-through.</summary>
    private static (int Top, int Bottom) RowsOf(SKBitmap picture)
    {
        int[] rows = [.. Enumerable.Range(0, picture.Height).Where(y =>
            Enumerable.Range(0, picture.Width).Any(x => picture.GetPixel(x, y).Alpha == 255))];
        return (rows[0], rows[^1]);
    }

    private static SKBitmap Draw(string recipe)
    {
        using var image = new PictureMaker([], Assert.Fail, [$"sample {recipe}"]).Make("sample");
        return SKBitmap.FromImage(image);
    }

    /// <summary>A mistake in the line of a figure shows only when that figure is painted.</summary>
    [Theory]
    [InlineData("Colours", "figure")]
    [InlineData("People", "card")]
    [InlineData("People", "hero")]
    [InlineData("Beasts", "card")]
    [InlineData("Beasts", "hero")]
    [InlineData("Beasts", "boss")]
    public void EveryFigureCanBePaintedAsItsOnlyLineSays(string folder, string kind)
    {
        var figures = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Figures", folder), "*.txt").SelectMany(File.ReadLines)
            .Where(line => line.Length > 0 && line[0] != '#' && !line.Contains(" = "))
            .Select(line => line.Split(' ')[0]).ToList();
        var maker = new PictureMaker([], lines: figures.Distinct().Select(name => $"test/{name} {kind} glyph={name} tone=red size=32"));

        Assert.Distinct(figures);
        foreach (string name in figures)
        {
            var fault = Record.Exception(() => maker.Make("test/" + name)!.Dispose());
            Assert.True(fault == null, $"{name}: {fault?.Message}");
        }
    }
}
