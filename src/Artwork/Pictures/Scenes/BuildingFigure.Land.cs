using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The land in which a building stands by itself at night.</summary>
internal sealed partial class BuildingFigure
{
    /// <summary>Draws it on a rise that is lost in the land around, in the light of the moon at its right and of its own lamps.</summary>
    /// <param name="size">Of the picture. What it is wider than the building is land.</param>
    public void DrawInLand(SKCanvas canvas, SKSize size, SKColor night, Mood mood)
    {
        float unit = area.Width / Side;
        var room = new SKRect((0 - area.Left) / unit, 0, (size.Width - area.Left) / unit, (size.Height - area.Top) / unit);
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(unit);
        var land = new Scene(canvas, new SKSize(Side, Land), mood, 7) { Moon = new SKPoint(Land, 0) };
        if (plan.Reach > 0)
            DrawRise(land, room);
        else
            Light.Shade(canvas, new SKPoint(Middle, Foot), Side * 0.5f, 0.13f, SKColors.Black);
        canvas.Restore();

        Draw(canvas, night);
        if (plan.Reach == 0)
            return;
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(unit);
        DrawGrowth(land, room);
        canvas.Restore();
    }

    /// <summary>The ground behind and before it, on which its shadow falls.</summary>
    private void DrawRise(Scene land, SKRect room)
    {
        var (canvas, mood) = (land.Canvas, land.Mood);
        SKColor grass = mood.Far.Mix(mood.Near, 0.30f), low = mood.Far.Mix(mood.Near, 0.62f);
        canvas.Save();
        // A road or a path keeps free.
        if (plan.Gate > 0)
        {
            using var way = Polygon.Of([new(Middle - plan.Gate, Foot), new(Middle + plan.Gate, Foot), new(Middle + plan.Gate + 40, Foot + 33), new(Middle - plan.Gate - 40, Foot + 33)]);
            canvas.ClipPath(way, SKClipOperation.Difference, antialias: true);
        }

        canvas.SaveLayer(room, null);
        using (var rise = Polygon.Of([new(room.Right, room.Bottom), new(room.Left, room.Bottom), .. Enumerable.Range(0, 81).Select(i => Crest(room, i / 80f))]))
        using (var slope = Brush.Down(Foot - plan.Rise, room.Bottom, grass.Mix(mood.Moon, 0.12f), grass, low))
        using (var lit = Brush.Linear(new(Middle, 0), new(room.Right, 0), mood.Moon.Fade(0), mood.Moon.Fade(0.14f)).Mode(SKBlendMode.SrcATop))
        {
            canvas.DrawPath(rise, slope);
            canvas.DrawPath(rise, lit);
        }

        // The moon stands behind it.
        using (var shadow = Polygon.Of([new(Middle + plan.Reach, Foot - 4), new(Middle - plan.Reach, Foot - 4), new(Middle - plan.Reach * 1.1f - 34, Foot + 12), new(Middle + plan.Reach - 30, Foot + 12)]))
        using (var shade = Brush.Solid(land.InkColour.Fade(0.6f)).Blur(3).Mode(SKBlendMode.SrcATop))
            canvas.DrawPath(shadow, shade);
        Bristles.Mark(canvas, room);
        using (var sides = Brush.Linear(new(room.Left, 0), new(room.Right, 0), SKColors.Transparent, SKColors.Black, SKColors.Black, SKColors.Black, SKColors.Transparent).Mode(SKBlendMode.DstIn))
            canvas.DrawPaint(sides);
        using (var end = Brush.Down(Foot + 4, room.Bottom, SKColors.Black, SKColors.Transparent).Mode(SKBlendMode.DstIn))
            canvas.DrawPaint(end);
        canvas.Restore();
        canvas.Restore();
    }

    private SKPoint Crest(SKRect room, float share)
    {
        float x = float.Lerp(room.Left, room.Right, share), aside = MathF.Abs(x - Middle);
        return new(x, float.Lerp(Foot - plan.Rise, Foot + 8, Brushwork.Smooth(plan.Reach * (plan.Rise > 10 ? 0.45f : 0.9f), room.Width / 2, aside)) + 0.8f * MathF.Sin(x / 7) + 0.5f * MathF.Sin(x / 2.9f));
    }

    /// <summary>Grass and bushes along its walls, and the light that falls out of its gate.</summary>
    private void DrawGrowth(Scene land, SKRect room)
    {
        var (canvas, mood, chance, grass) = (land.Canvas, land.Mood, new Random(5), land.Mood.Far.Mix(land.Mood.Near, 0.5f));
        float Aside(float from, float to) => (chance.Next(2) * 2 - 1) * float.Lerp(from, to, chance.NextSingle());
        float wall = plan.Reach * (plan.Rise > 10 ? 0.8f : 1);
        Greenery.Tussocks(land, chance, Enumerable.Range(0, 90).Select(_ => (new SKPoint(Middle + Aside(plan.Gate + 2, wall + 6), Foot + 3 * chance.NextSingle()), 1.6f + 2 * chance.NextSingle())), grass);
        // The crest, as on all hills
        Greenery.Tussocks(land, chance, Enumerable.Range(0, 60).Select(i => Crest(room, 0.1f + 0.8f * (i + chance.NextSingle()) / 60)).Where(place => MathF.Abs(place.X - Middle) > wall).Select(place => (place + new SKPoint(0, 0.6f), 1.3f + chance.NextSingle())), grass);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            foreach (var (aside, down, tall) in (ReadOnlySpan<(float, float, float)>)[(-3, 0, 8), (9, 1, 5.5f), (-14, 2, 4.5f), (3, 4, 5)])
                Greenery.Bush(land, chance, new SKPoint(Middle + side * (wall + aside + 4 * chance.NextSingle()), Foot + down), tall * (0.8f + 0.4f * chance.NextSingle()), 0.1f);
        }

        Greenery.Tussocks(land, chance, Enumerable.Range(0, 24).Select(_ => (new SKPoint(Middle + Aside(plan.Gate + 14, room.Width * 0.42f), Foot + 6 + 9 * chance.NextSingle()), 2 + 2 * chance.NextSingle())), grass);
        if (plan.Gate == 0)
        {
            Light.Shine(canvas, new SKPoint(Middle - 28, Foot + 4), 34, mood.Lamp.Mix(mood.Near, 0.5f).Fade(0.6f), 0.22f);
            Light.Shine(canvas, new SKPoint(Middle + 44, Foot + 2), 30, mood.Lamp.Mix(mood.Near, 0.5f).Fade(0.5f), 0.22f);
            return;
        }

        CastleParts.GateLight(land, new SKPoint(Middle, Foot), plan.Gate);
    }

    /// <param name="Gate">Half the width of the lit gate in the middle of its foot.</param>
    /// <param name="Reach">How far its foot reaches to both sides, if it brings the land on which it stands.</param>
    /// <param name="Rise">How far up that land goes on behind it.</param>
    private sealed record Plan(Action<Masonry> Build, float Gate = 0, float Reach = 0, float Rise = 4);
}
