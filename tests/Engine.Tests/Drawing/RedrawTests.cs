using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Drawing;

public sealed class RedrawTests : DrawingTest
{
    private readonly SKSurface window =
        SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));

    public override void Dispose()
    {
        window.Dispose();
        base.Dispose();
    }

    [Fact]
    public void OnlyWhatChangedIsDrawnAgain()
    {
        var still = ShowSprite("red", 0, 0, 1200, 600);
        var moving = ShowSprite("blue", 1000, 100, 20, 20);
        Rest();
        Assert.Equal(0, Redraw());

        moving.LocalPosition += new Vector3(5, 0, 0);
        Assert.InRange(Redraw(), 25 * 20, 80 * 80);
        // Less than a pixel doesn't show.
        moving.LocalPosition += new Vector3(0.2f, 0, 0);
        Assert.Equal(0, Redraw());
        still.SetActive(false);
        Assert.Equal(Screen.Width * Screen.Height, Redraw());
    }

    /// <summary>Whatever changes: what is drawn piece by piece is the same picture as one drawn at once.</summary>
    [Fact]
    public void ThePartsMakeTheWholePicture()
    {
        var chance = new Random(7);
        var panel = new ViewObject("Panel", Corner).Add<Panel>();
        panel.Clip = ClipKind.Hard;
        panel.ClipRange = new Vector4(400, -300, 500, 400);
        List<Widget> widgets = [Show<Label>(300, 200, 40, 40, panel.Object), Show<Label>(700, 500, 30, 30)];
        foreach (string name in new[] { "red", "halves", "frame", "tile", "shadow", "green", "blue", "frame" })
        {
            widgets.Add(ShowSprite(
                name, chance.Next(900), chance.Next(500), 60 + chance.Next(200), 60 + chance.Next(200), chance.Next(2) == 0 ? panel.Object : null));
            ((Sprite)widgets[^1]).Kind = (SpriteKind)chance.Next(3);
        }

        var particles = Show<Particles>(200, 300, 600, 100);
        (particles.SpriteName, particles.Rate, particles.Life) = ("blue", 8, 3);
        for (int i = 0; i < 150; i++)
        {
            Change(widgets[chance.Next(widgets.Count)], chance);
            if (chance.Next(20) == 0)
                panel.LocalPosition = new Vector3(chance.Next(200), chance.Next(100), 0);
            if (chance.Next(20) == 0)
                panel.Clip = panel.Clip == ClipKind.Hard ? ClipKind.Soft : ClipKind.Hard;
            if (chance.Next(20) == 0)
                panel.Alpha = 0.3f + 0.7f * chance.NextSingle();
            particles.On = true;
            Frames();
            particles.On = false;
            Rest();
            using var parts = SKBitmap.FromImage(window.Snapshot());
            Draw();
            Assert.Equal((i, default(SKPointI?)), (i, Difference(parts)));
        }
    }

    private static void Change(Widget widget, Random chance)
    {
        switch (chance.Next(8))
        {
            case 0:
                widget.Alpha = chance.Next(3) / 2f;
                break;
            case 1:
                widget.Color = new Color(chance.NextSingle(), 1, chance.NextSingle());
                break;
            case 2:
                widget.LocalAngles = new Vector3(0, 0, chance.Next(3) * 30);
                break;
            case 3:
                widget.LocalScale *= new Vector3(0.8f + 0.4f * chance.NextSingle(), 1, 1);
                break;
            case 4 when widget is Label label:
                label.Text = $"Level {chance.Next(100)}";
                break;
            case 4:
                widget.SetActive(!widget.Object.Active);
                break;
            default:
                widget.LocalPosition += new Vector3(chance.NextSingle() * 40 - 20, chance.NextSingle() * 40 - 20, 0);
                break;
        }
    }

    /// <summary>Draws until nothing wants to be drawn better.</summary>
    private void Rest()
    {
        do
            Redraw();
        while (Display.NeedsDrawing);
    }

    private int Redraw()
    {
        int area = 0;
        foreach (var box in Display.Redraw(window.Canvas, Screen.Width, Screen.Height))
            area += box.Width * box.Height;
        return area;
    }

    private SKPointI? Difference(SKBitmap parts)
    {
        for (int y = 0; y < parts.Height; y++)
        {
            for (int x = 0; x < parts.Width; x++)
            {
                var (a, b) = (parts.GetPixel(x, y), At(x, y));
                if (Math.Abs(a.Red - b.Red) > 3 || Math.Abs(a.Green - b.Green) > 3 || Math.Abs(a.Blue - b.Blue) > 3)
                    return new SKPointI(x, y);
            }
        }

        return null;
    }
}
