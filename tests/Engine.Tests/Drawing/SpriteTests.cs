using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Drawing;

public sealed class SpriteTests : DrawingTest
{
    [Theory]
    [InlineData(SpriteKind.Sliced)]
    [InlineData(SpriteKind.Tiled)]
    public void CornersKeepTheirSize(SpriteKind kind)
    {
        var frame = ShowSprite("frame", 20, 20, 50, 40);
        frame.Kind = kind;
        Draw();
        frame.LocalScale = new Vector3(100, 60, 1);

        // First while its size changes, then at rest, when it has a copy of that size.
        for (int i = 0; i < 2; i++)
        {
            Draw();
            Assert.Equal([Red, Red, Red, Red], [At(21, 21), At(28, 28), At(118, 21), At(111, 78)]);
            Assert.Equal([Green, Green, Green, Green], [At(32, 22), At(108, 28), At(22, 32), At(118, 68)]);
            Assert.Equal([Blue, Blue, Blue], [At(32, 32), At(70, 50), At(108, 68)]);
            Assert.Equal([Black, Black], [At(19, 50), At(120, 50)]);
        }
    }

    [Fact]
    public void TilesAreRepeatedAndTheLastOneIsCut()
    {
        ShowSprite("tile", 0, 0, 45, 30).Kind = SpriteKind.Tiled;
        Draw();
        // Between the corners there are 25 pixels: two tiles of 10 and half a one.
        Assert.Equal(
            [Red, Green, Blue, Green, Blue, Green, Red], [At(8, 15), At(12, 15), At(17, 15), At(22, 15), At(27, 15), At(32, 15), At(37, 15)]);
    }

    [Theory]
    [InlineData(Pivot.Left, 100, 119)]
    [InlineData(Pivot.Right, 80, 99)]
    public void BordersThatDontFitMakeATiledFrameLarger(Pivot pivot, int first, int last)
    {
        var frame = ShowSprite("frame", 100, 100, 10, 40);
        frame.Kind = SpriteKind.Tiled;
        frame.Pivot = pivot;
        Draw();
        Assert.Equal([Black, Green, Green, Black], [At(first - 1, 100), At(first, 100), At(last, 100), At(last + 1, 100)]);
    }

    [Theory]
    [InlineData(FillDirection.LeftToRight, 0.25f, "top left, bottom left")]
    [InlineData(FillDirection.RightToLeft, 0.25f, "top right, bottom right")]
    [InlineData(FillDirection.BottomToTop, 0.25f, "bottom left, bottom right")]
    [InlineData(FillDirection.TopToBottom, 0.25f, "top left, top right")]
    [InlineData(FillDirection.Clockwise, 0.25f, "top right")]
    [InlineData(FillDirection.CounterClockwise, 0.75f, "top left, bottom left, bottom right")]
    [InlineData(FillDirection.Clockwise, 0f, "")]
    public void OnlyTheFilledPartIsShown(FillDirection direction, float amount, string expected)
    {
        var sprite = ShowSprite("red", 0, 0, 80, 80);
        sprite.Kind = SpriteKind.Filled;
        sprite.Direction = direction;
        sprite.FillAmount = amount;
        Draw();
        var corners = new Dictionary<string, SKColor>
        {
            ["top left"] = At(5, 5), ["top right"] = At(75, 5), ["bottom left"] = At(5, 75), ["bottom right"] = At(75, 75),
        };
        Assert.Equal(expected, string.Join(", ", corners.Where(c => c.Value == Red).Select(c => c.Key)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void LooksAreRightMovingAndAtRest(bool onGpu)
    {
        var mirrored = ShowSprite("halves", 0, 0, 40, 40);
        mirrored.IsMirrored = true;
        var gray = ShowSprite("halves", 100, 0, 40, 40);
        gray.IsGray = true;
        var tinted = ShowSprite("halves", 200, 0, 40, 40);
        tinted.Color = new Color(0.5f, 1, 1);
        var open = ShowSprite("frame", 300, 0, 40, 40);
        open.Kind = SpriteKind.Sliced;
        open.FillCenter = false;
        for (int i = 0; i < 3; i++)
        {
            Draw(onGpu);
            Assert.Equal((Blue, Red), (At(5, 20), At(35, 20)));
            Assert.Equal(new SKColor(76, 76, 76), At(105, 20));
            Assert.InRange(At(205, 20).Red, 127, 128);
            Assert.Equal((Green, Black), (At(305, 20), At(320, 20)));
            foreach (var sprite in new[] { mirrored, gray, tinted, open })
                sprite.LocalScale = new Vector3(i == 0 ? 42 : 40, 40, 1);
        }
    }

    [Fact]
    public void TheShadowLiesOutsideTheShape()
    {
        var sprite = ShowSprite("shadow", 100, 100, 1, 1);
        sprite.MakePixelPerfect();
        Draw();
        Assert.Equal(new Vector3(20, 20, 1), sprite.LocalScale);
        Assert.Equal([Black, Red, Blue, Blue, Red, Black], [At(94, 110), At(95, 110), At(100, 110), At(119, 110), At(124, 110), At(125, 110)]);
    }

    [Fact]
    public void ATurnedSpriteTurnsAboutItsPivot()
    {
        var sprite = ShowSprite("halves", 100, 100, 60, 20);
        sprite.Pivot = Pivot.Center;
        sprite.LocalAngles = new Vector3(0, 0, 90);
        // Counter-clockwise: what was on the left is now at the bottom. From the second time on it is drawn as it was kept.
        for (int i = 0; i < 3; i++)
        {
            Draw();
            Assert.Equal([Red, Blue, Black], [At(100, 120), At(100, 80), At(125, 100)]);
        }

        sprite.IsMirrored = true;
        sprite.Color = new Color(0.5f, 1, 1);
        Draw();
        Assert.Equal((Blue, 128), (At(100, 120), At(100, 80).Red));
        sprite.LocalPosition += new Vector3(100, 0, 0);
        Draw();
        Assert.Equal([Black, Blue], [At(100, 120), At(200, 120)]);
    }

    [Theory]
    [InlineData(4, 300, 300, ClipKind.None)]
    [InlineData(90, 31, 50, ClipKind.None)]
    [InlineData(217, 1500, 1500, ClipKind.Hard)]
    [InlineData(300, 3, 200, ClipKind.Soft)]
    public void TurnedSpritesLookAsOnAGraphicsCard(float angle, float width, float height, ClipKind clip)
    {
        var panel = new ViewObject("Panel", Corner).Add<Panel>();
        (panel.Clip, panel.ClipRange) = (clip, new Vector4(550, -300, 500, 250));
        foreach (int x in new[] { 400, 700 })
        {
            var sprite = ShowSprite("frame", x, 300, width, height, panel.Object);
            sprite.Pivot = Pivot.Center;
            sprite.LocalAngles = new Vector3(0, 0, angle);
            sprite.Color = new Color(1, 0.5f, 0.8f, 0.6f);
        }

        Draw(onGpu: true);
        var expected = Pixels;
        Draw();
        // Along the edges they differ a little.
        Assert.InRange(Pixels.Zip(expected, DistanceOf).Max(), 0, 20);
    }

    [Theory]
    [InlineData(0, -0.1f, 200, 300)]
    [InlineData(20, 0.1f, 200, 300)]
    [InlineData(45, 0.02f, 300, 6)]
    [InlineData(45, 0.02f, 600, 6)]
    public void WhatFlipsLooksAsOnAGraphicsCard(float angle, float scale, float width, float height)
    {
        var card = new ViewObject("Card", Corner) { LocalPosition = new Vector3(400, -300, 0), LocalAngles = new Vector3(0, 0, angle) };
        ShowSprite("blue", -width / 2, -height / 2, width, height, card);
        Draw();
        card.LocalScale = new Vector3(scale, 1, 1);
        Draw();
        var shown = Pixels;
        Draw(onGpu: true);
        Assert.InRange(Pixels.Zip(shown, DistanceOf).Max(), 0, 40);
    }

    [Fact]
    public void NamesThatNobodyKnowsShowNothing()
    {
        ShowSprite("", 0, 0, 40, 40);
        var unknown = ShowSprite("no such sprite", 0, 0, 40, 40);
        unknown.MakePixelPerfect();
        Draw();
        Assert.Equal(Black, At(20, 20));
        Assert.False(unknown.IsValid);
        Assert.True(ShowSprite("RED", 0, 0, 40, 40).IsValid);
    }

    private static int DistanceOf(SKColor a, SKColor b) =>
        Math.Max(Math.Abs(a.Red - b.Red), Math.Max(Math.Abs(a.Green - b.Green), Math.Abs(a.Blue - b.Blue)));
}
