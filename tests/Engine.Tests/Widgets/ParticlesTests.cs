using Engine.Tests.Drawing;

namespace Engine.Tests.Widgets;

public sealed class ParticlesTests : DrawingTest
{
    [Fact]
    public void TheyKeepTheirNumberAndDieOutWhenNoMoreAreSent()
    {
        var particles = Show<Particles>(300, 300, 40, 40);
        particles.SpriteName = "red";
        particles.Rate = 30;
        particles.Life = 2;
        particles.Speed = 0;
        Frames(30);
        Assert.InRange(particles.Count, 28, 30);

        particles.SetActive(false);
        particles.StartsFull = true;
        particles.SetActive(true);
        Assert.InRange(particles.Count, 45, 60);
        Draw();
        Assert.NotEqual(Black, At(320, 320));

        particles.IsEmitting = false;
        Frames(61);
        Assert.Equal(0, particles.Count);
        Draw();
        Frames();
        Assert.False(Display.NeedsDrawing);

        (particles.Rate, particles.Burst, particles.StartsFull, particles.IsEmitting) = (0, 20, false, true);
        particles.SetActive(false);
        particles.SetActive(true);
        Assert.Equal(20, particles.Count);
        Frames(61);
        Assert.Equal(0, particles.Count);
    }
}
