namespace Engine.Tests.Drawing;

public sealed class BendingPictureTests : DrawingTest
{
    [Fact]
    public void OnlyWhatIsAboveItsFootLeansAndLeavesNothingBehind()
    {
        var picture = Show<BendingPicture>(100, 100, 100, 200);
        picture.Texture = Pictures.Find("red");
        picture.Foot = 0.2f;
        Draw();
        Assert.Equal((Red, Black), (At(110, 110), At(210, 150)));

        picture.Lean = 45;
        Draw();
        Assert.Equal((Black, Red), (At(110, 110), At(210, 150)));
        Assert.Equal((Black, Red, Red, Black), (At(98, 290), At(102, 290), At(198, 290), At(202, 290)));

        picture.Lean = 0;
        Draw();
        Assert.Equal((Red, Black), (At(110, 110), At(210, 150)));
    }

    [Fact]
    public void ItCanRiseAndSwell()
    {
        var picture = Show<BendingPicture>(100, 100, 100, 200);
        picture.Texture = Pictures.Find("red");
        picture.Rise = 0.2f;
        picture.Swell = 0.4f;
        Draw();

        Assert.Equal((Red, Black), (At(150, 65), At(150, 55)));
        Assert.Equal((Red, Black), (At(85, 65), At(85, 295)));
    }

    [Fact]
    public void ItIsPaintedOnceHoweverItBends()
    {
        var picture = Show<BendingPicture>(100, 100, 100, 200);
        picture.Texture = Pictures.Find("halves");
        picture.IsMirrored = true;
        picture.Lean = 1;
        Assert.True(SpinWait.SpinUntil(() => Prepare() && Source.Drawn == 1, TimeSpan.FromMinutes(1)));
        Draw();
        var bent = (At(120, 280), At(180, 280));

        picture.Lean = 0;
        Draw();
        Assert.Equal(bent, (At(120, 280), At(180, 280)));
        Assert.NotEqual(bent.Item1, bent.Item2);
        Assert.Equal(1, Source.Drawn);
    }
}
