using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Drawing;

public class SpriteTests : DrawingTest
{
    [Fact]
    public void Look()
    {
        ShowSprite("frame", 20, 20, 100, 60).Kind = SpriteKind.Sliced;
        ShowSprite("frame", 140, 20, 100, 60).Kind = SpriteKind.Tiled;
        Sprite open = ShowSprite("frame", 260, 20, 100, 60);
        open.Kind = SpriteKind.Sliced;
        open.FillCenter = false;
        ShowSprite("halves", 380, 20, 60, 60).IsMirrored = true;
        ShowSprite("halves", 460, 20, 60, 60).IsGray = true;
        ShowSprite("halves", 540, 20, 60, 60).Color = new Color(0.5f, 1, 1, 0.5f);
        ShowSprite("shadow", 640, 20, 60, 60);
        int i = 0;
        foreach (FillDirection direction in Enum.GetValues<FillDirection>())
        {
            Sprite filled = ShowSprite("frame", 20 + 90 * i++, 120, 80, 80);
            filled.Kind = SpriteKind.Filled;
            filled.FillAmount = 0.3f;
            filled.Direction = direction;
        }

        Sprite turned = ShowSprite("frame", 640, 160, 100, 60);
        turned.LocalAngles = new Vector3(0, 0, 20);
        ShowSprite("halves", 20, 220, 110, 60).Kind = SpriteKind.Tiled;
        Picture part = Show<Picture>(150, 220, 100, 60);
        part.Path = "halves";
        part.UvRect = new Box2(0.25f, 0, 2.75f, 2);
        Draw();
        Save("/tmp/ep/look1.png");
        Draw();
        Save("/tmp/ep/look2.png");
    }
}
