namespace Engine.Tests.Drawing;

public class BendingPictureTests : DrawingTest
{
    [Fact]
    public void OnlyWhatIsAboveItsFootLeansAndLeavesNothingBehind()
    {
        BendingPicture picture = Show<BendingPicture>(100, 100, 100, 200);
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
        BendingPicture picture = Show<BendingPicture>(100, 100, 100, 200);
        picture.Texture = Pictures.Find("red");
        picture.Rise = 0.2f;
        picture.Swell = 0.4f;
        Draw();

        Assert.Equal((Red, Black), (At(150, 65), At(150, 55)));
        Assert.Equal((Red, Black), (At(85, 65), At(85, 295)));
    }
}
