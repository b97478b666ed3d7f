using Engine.Tests.Drawing;

namespace Engine.Tests.Widgets;

public sealed class FrameAnimationTests : DrawingTest
{
    [Fact]
    public void SpritesWithThePrefixPlayInTheOrderOfTheirNames()
    {
        foreach (string name in new[] { "fx1", "fx2", "fx10", "bg" })
            Source.Add(name, 10, 10);
        var sprite = ShowSprite("bg", 0, 0, 40, 40);
        var animation = sprite.Add<FrameAnimation>();
        animation.Prefix = "fx";
        animation.Loops = 2;
        animation.HidesAtEnd = true;
        int finished = 0;
        animation.Finished += _ => finished++;
        animation.Play();
        var shown = new List<string> { sprite.SpriteName };
        for (int i = 0; i < 5; i++)
        {
            Frames();
            shown.Add(sprite.SpriteName);
        }

        Assert.Equal(["fx1", "fx10", "fx2", "fx1", "fx10", "fx2"], shown);
        Assert.Equal((0, true), (finished, sprite.Object.Active));
        Frames(3);
        Assert.Equal((1, false, "fx2"), (finished, sprite.Object.Active, sprite.SpriteName));
    }

    [Fact]
    public void ASheetIsReadRowByRowFromTheTop()
    {
        var picture = Show<Picture>(0, 0, 40, 40);
        var animation = picture.Add<FrameAnimation>();
        animation.Columns = 4;
        animation.Rows = 2;
        animation.Rate = 10;
        animation.Play();
        Frames(15);
        Assert.Equal(5, animation.FrameIndex);
        Assert.Equal(new Box2(0.25f, 0, 0.5f, 0.5f), picture.UvRect);
        Frames(9);
        Assert.Equal(0, animation.FrameIndex);
    }
}
