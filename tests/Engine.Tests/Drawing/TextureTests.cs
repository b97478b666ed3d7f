using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Drawing;

public sealed class TextureTests : DrawingTest
{
    [Fact]
    public void AnUnloadedTextureLoadsAgainWhenDrawn()
    {
        var drawn = Pictures.Find("red")!;
        var file = Texture.FromBytes("file", Encode(Source.Draw("blue", 10, 10)))!;
        Show<Picture>(0, 0, 40, 40).Texture = drawn;
        Show<Picture>(50, 0, 40, 40).Texture = file;
        Draw();
        drawn.Unload();
        file.Unload();
        Assert.False(drawn.IsLoaded || file.IsLoaded);
        Draw();
        Assert.Equal((Red, Blue), (At(20, 20), At(70, 20)));
        Assert.True(drawn.IsLoaded && file.IsLoaded);
    }

    [Fact]
    public void ADiscardedTextureIsHarmless()
    {
        var texture = Texture.FromImage("from a bundle", Source.Draw("red", 10, 10));
        var picture = Show<Picture>(0, 0, 40, 40);
        picture.Texture = texture;
        Draw();
        Assert.Equal(Red, At(20, 20));
        texture.Discard();
        texture.Unload();
        Draw();
        Assert.Equal(Black, At(20, 20));
        picture.MakePixelPerfect();
        Assert.Equal(10, picture.LocalScale.X);
    }

    [Fact]
    public void ATextureDiscardedWhileItIsMadeStaysEmpty()
    {
        Source.Brush.Reset();
        var texture = Pictures.Find("red")!;
        Show<Picture>(0, 0, 40, 40).Texture = texture;
        Assert.False(Prepare());
        texture.Discard();
        Source.Brush.Set();
        Assert.True(SpinWait.SpinUntil(Prepare, TimeSpan.FromMinutes(1)));
        Draw();
        Assert.Equal((Black, false), (At(20, 20), texture.IsLoaded));
    }

    [Fact]
    public void AGrowingPictureIsStretchedAndNotMadeAgain()
    {
        var sprite = ShowSprite("red", 0, 0, 40, 40);
        for (int i = 0; i < 5; i++)
        {
            Assert.True(SpinWait.SpinUntil(Prepare, TimeSpan.FromMinutes(1)));
            Draw();
            sprite.LocalScale += new Vector3(10, 10, 0);
        }

        // For its first size, and as it is.
        Assert.Equal(2, Source.Drawn);
    }

    [Fact]
    public void AnyGroundOfOneColourNeedsOnlyItsPixel()
    {
        Source.Add("dot", 1, 1);
        Source.Add("blue", 1, 1);
        ShowSprite("dot", 10, 10, 100, 50);
        var tinted = ShowSprite("dot", 200, 10, 100, 50);
        tinted.Color = new Color(0.5f, 1, 1, 0.5f);
        Show<Picture>(300, 10, 100, 50).Texture = Pictures.Find("blue");
        Assert.True(Prepare());
        Draw();
        Assert.Equal((Black, Red, Red, Black), (At(9, 30), At(10, 10), At(109, 59), At(110, 30)));
        Assert.Equal((new SKColor(64, 0, 0), Blue), (At(250, 30), At(350, 30)));
        Assert.Equal(2, Source.Drawn);
    }

    [Fact]
    public void WhatIsNoPictureGivesNoTexture() => Assert.Null(Texture.FromBytes("broken", [1, 2, 3]));

    [Fact]
    public void APartBeyondTheTextureRepeatsIt()
    {
        var picture = Show<Picture>(0, 0, 100, 40);
        picture.Path = "halves";
        picture.UvRect = new Box2(0.5f, 0, 3, 1);
        for (int i = 0; i < 2; i++)
        {
            Draw();
            Assert.Equal([Blue, Red, Blue, Red, Blue], [At(10, 20), At(30, 20), At(50, 20), At(70, 20), At(90, 20)]);
        }
    }

    [Fact]
    public void ATurnedPictureShowsAnotherPartAtOnce()
    {
        var picture = Show<Picture>(100, 100, 40, 40);
        picture.Path = "halves";
        picture.LocalAngles = new Vector3(0, 0, 180);
        foreach ((float left, var right, var middle) in new[] { (0, Red, Blue), (0.5f, Blue, Red), (0.5f, Blue, Red), (0, Red, Blue) })
        {
            picture.UvRect = new Box2(left, 0, left + 1, 1);
            Draw();
            Assert.Equal((right, middle), (At(90, 80), At(70, 80)));
        }
    }

    [Fact]
    public void WithAMaterialThePictureShowsTheMaterialsTexture()
    {
        var picture = Show<Picture>(0, 0, 40, 40);
        picture.Texture = Pictures.Find("red");
        picture.Material = Material.Find("Widget/Tinted (Gray)");
        Draw();
        Assert.Equal(Black, At(20, 20));
        picture.Texture = Pictures.Find("red");
        Draw();
        Assert.Equal(new SKColor(76, 76, 76), At(20, 20));
        Assert.Same(picture.Texture, picture.Material!.MainTexture);
        Assert.Null(Material.Find("No such shader"));
    }

    private static byte[] Encode(SKImage image)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
