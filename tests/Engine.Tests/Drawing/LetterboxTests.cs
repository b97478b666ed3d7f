using System.Numerics;

namespace Engine.Tests.Drawing;

public sealed class LetterboxTests : DrawingTest
{
    [Theory]
    [InlineData(1280, 720, 0, 0)]
    [InlineData(2560, 1440, 0, 0)]
    [InlineData(1600, 720, 160, 0)]
    [InlineData(640, 480, 0, 60)]
    public void TheScreenStandsInTheMiddleOfTheWindow(int width, int height, int left, int top)
    {
        Screen.SetShape(1280, 720);

        var box = Letterbox.Of(width, height);

        Assert.Equal(new Vector2(0, Screen.Height), box.ToScreen(new Vector2(left, top)));
        Assert.Equal(new Vector2(Screen.Width, 0), box.ToScreen(new Vector2(width - left, height - top)));
        Assert.Equal(new Vector2(width / 2f, height / 2f), box.ToWindow(new Vector2(Screen.Width / 2f, Screen.Height / 2f)));
    }
}
