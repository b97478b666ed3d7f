using SkiaSharp;

namespace Engine.Tests.Drawing;

public sealed class AtlasTests : DrawingTest
{
    [Fact]
    public void AnAtlasHasThePicturesOfItsFolder()
    {
        Source.Add("Maps/Tower/green", 10, 10);
        Source.Add("Maps/Tower/blue", 20, 10);
        Source.Add("Maps/Other/red", 10, 10);
        var atlas = Pictures.FindAtlas("maps/tower")!;
        Assert.Equal(["blue", "green"], atlas.SpriteNames);
        Assert.True(atlas.Has("GREEN"));
        Assert.False(atlas.Has("red"));
        Assert.Equal(20, atlas.Find("blue")!.Width);
        Assert.Null(Pictures.FindAtlas("maps/nowhere"));
    }

    [Fact]
    public void AReplacedSheetChangesAllSpritesUntilItIsTakenOut()
    {
        Source.Add("Map/green", 10, 10);
        Source.Add("Map/blue", 20, 10);
        var atlas = Pictures.FindAtlas("Map")!;
        ShowSprite("green", 0, 0, 40, 40).Atlas = atlas;
        ShowSprite("blue", 50, 0, 40, 40).Atlas = atlas;
        Draw();
        Assert.Equal((Green, Blue), (At(20, 20), At(70, 20)));

        // The colours the other way round.
        var sheet = atlas.Layout.Draw((canvas, sprite, cell) =>
        {
            using var paint = new SKPaint { Color = sprite.Name.EndsWith("green", StringComparison.Ordinal) ? Blue : Green };
            canvas.DrawRect(cell, paint);
        });
        atlas.Replacement = Texture.FromImage("sheet", sheet);
        Assert.True(Display.NeedsDrawing);
        Draw();
        Assert.Equal((Blue, Green), (At(20, 20), At(70, 20)));

        atlas.Replacement = null;
        Draw();
        Assert.Equal((Green, Blue), (At(20, 20), At(70, 20)));
    }
}
