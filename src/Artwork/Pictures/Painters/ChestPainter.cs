using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A treasure chest that stands on a floor, and has been emptied in the state "on"; or its box and its lid in two pictures, so that it can open:
/// in the state "on" the lid has turned back on its hinge.
/// </summary>
internal sealed class ChestPainter(ChestPart part, int width, int height) : Painter
{
    protected override SKSizeI UsualSize => new(width, height);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("wood");
        var shown = (part, subject.Look.State) switch
        {
            (ChestPart.Closed, PictureState.On) => ChestPart.Emptied,
            (ChestPart.Lid, PictureState.On) => ChestPart.OpenLid,
            _ => part,
        };
        // Box and lid are as wide as each other, in pictures of any shape.
        var room = shown switch
        {
            ChestPart.Box => new SKSize(130, 75),
            ChestPart.Lid => new SKSize(130, 50),
            ChestPart.OpenLid => new SKSize(130, 65),
            _ => new SKSize(160, 146.7f),
        };
        canvas.Scale(size.Width / room.Width, size.Height / room.Height);
        var area = SKRect.Inflate(SKRect.Create(room), -4, -4);
        if (part == ChestPart.Closed)
        {
            area = new SKRect(19, 6, 141, 132);
            Light.Shade(canvas, new SKPoint(area.MidX, area.Bottom - 2), 77, 0.2f, SKColors.Black);
        }

        using var chest = new TreasureChest(shown, area, tone);
        chest.Draw(canvas, Lighting.DayOn(tone));
    }
}
