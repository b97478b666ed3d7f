using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The land in which a building stands by itself at night.</summary>
internal partial class BuildingFigure
{
    /// <summary>Draws it on a rise that is lost in the land around, between the light of the moon and that of its own lamps.</summary>
    /// <param name="size">Of the picture. Where it is wider than the building, it shows land.</param>
    public void DrawInLand(SKCanvas canvas, SKSize size, SKColor night, Mood mood)
    {
        float unit = area.Width / Side;
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(unit);
        var building = new BuildingFigure(plan, SKRect.Create(Side, Side), own);
        if (plan.Reach > 0)
        {
            var land = new Scene(canvas, new SKSize(Side, Land), mood, 7) { Moon = new SKPoint(Land, 0) };
            var ground = new SKRect(-area.Left / unit, Foot - plan.Rise - 3, (size.Width - area.Left) / unit, (size.Height - area.Top) / unit);
            DrawRise(land, ground);
            building.Draw(canvas, night);
            DrawGrowth(land, ground);
        }
        else
        {
            Light.Shade(canvas, new SKPoint(Middle, Foot), Side / 2, 0.13f, SKColors.Black);
            building.Draw(canvas, night);
        }

        canvas.Restore();
    }

    /// <summary>The ground behind and before it, with the shadow that it throws. A road that ends at its gate is left free.</summary>
    private void DrawRise(Scene land, SKRect ground)
    {
        const float Widens = 1.2f;
        var (canvas, mood) = (land.Canvas, land.Mood);
        canvas.Save();
        canvas.ClipRect(ground);
        if (plan.Gate > 0)
        {
            float wide = plan.Gate + (ground.Bottom - Foot) * Widens;
            using var road = Polygon.Of(
                [new(Middle - plan.Gate, Foot), new(Middle + plan.Gate, Foot), new(Middle + wide, ground.Bottom), new(Middle - wide, ground.Bottom)]);
            canvas.ClipPath(road, SKClipOperation.Difference, antialias: true);
        }

        canvas.SaveLayer(ground, null);
        SKColor grass = mood.Far.Mix(mood.Near, 0.30f), low = mood.Far.Mix(mood.Near, 0.62f);
        var crest = Enumerable.Range(0, 81).Select(i => Crest(ground, i / 80f));
        using (var rise = Polygon.Of([new(ground.Right, ground.Bottom), new(ground.Left, ground.Bottom), .. crest]))
        using (var slope = Brush.Linear(new(Middle + 20, Foot - plan.Rise), new(Middle, ground.Bottom), grass.Mix(mood.Moon, 0.18f), grass, low))
            canvas.DrawPath(rise, slope);

        // The moon stands at the right behind it.
        float left = Middle - plan.Reach, right = Middle + plan.Reach;
        using (var shadow = Polygon.Of([new(right, Foot - 4), new(left, Foot - 4), new(left - 40, Foot + 12), new(right - 30, Foot + 12)]))
        using (var shade = Brush.Solid(land.InkColour.Fade(0.6f)).Blur(3).Mode(SKBlendMode.SrcATop))
            canvas.DrawPath(shadow, shade);
        Bristles.Mark(canvas, ground);

        // It ends softly at both sides and below.
        SKColor full = SKColors.Black, half = full.Fade(0.55f), none = full.Fade(0);
        using (var sides = Brush.Linear(new(ground.Left, 0), new(ground.Right, 0), none, half, full, full, full, half, none).Mode(SKBlendMode.DstIn))
            canvas.DrawPaint(sides);
        using (var end = Brush.Down(Foot + 4, ground.Bottom, full, none).Mode(SKBlendMode.DstIn))
            canvas.DrawPaint(end);
        canvas.Restore();
        canvas.Restore();
    }

    /// <param name="share">Of the way from the left to the right.</param>
    private SKPoint Crest(SKRect ground, float share)
    {
        float x = float.Lerp(ground.Left, ground.Right, share), fall = Brushwork.Smooth(plan.Reach * 0.9f, ground.Width / 2, MathF.Abs(x - Middle));
        return new(x, float.Lerp(Foot - plan.Rise, Foot + 8, fall) + 0.8f * MathF.Sin(x / 7) + 0.5f * MathF.Sin(x / 2.9f));
    }

    /// <summary>Grass and bushes along its walls, and the light of its gate or windows on them.</summary>
    private void DrawGrowth(Scene land, SKRect ground)
    {
        var (chance, grass) = (new Random(5), land.Mood.Far.Mix(land.Mood.Near, 0.5f));
        Grow(60, () => new(Beside(plan.Gate + 2, plan.Reach + 6), Foot + 3 * chance.NextSingle()), 2.6f);
        Grow(40, () => Crest(ground, 0.5f + Beside(plan.Reach + 18, ground.Width * 0.45f, 0) / ground.Width) + new SKPoint(0, 0.6f), 1.8f);
        Grow(20, () => new(Beside(plan.Gate + 14, ground.Width * 0.42f), Foot + 6 + 9 * chance.NextSingle()), 3);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            foreach (var (aside, down, tall) in (ReadOnlySpan<(float, float, float)>)[(-3, 0, 8), (9, 1, 5.5f), (-14, 2, 4.5f), (3, 4, 5)])
            {
                var place = new SKPoint(Middle + side * (plan.Reach + aside + 4 * chance.NextSingle()), Foot + down);
                Greenery.Bush(land, chance, place, tall * (0.8f + 0.4f * chance.NextSingle()), 0.1f);
            }
        }

        if (plan.Gate > 0)
            CastleParts.GateLight(land, new(Middle, Foot), plan.Gate);
        else
            Light.Glow(land.Canvas, new(Middle, Foot + 4), plan.Reach * 1.2f, land.Mood.Lamp.Fade(0.4f), 0.13f);

        float Beside(float from, float to, float middle = Middle) => middle + (chance.Next(2) * 2 - 1) * float.Lerp(from, to, chance.NextSingle());

        void Grow(int count, Func<SKPoint> place, float size) =>
            Greenery.Tussocks(land, chance, Enumerable.Range(0, count).Select(_ => (place(), size * (0.6f + 0.8f * chance.NextSingle()))), grass);
    }

    /// <param name="Gate">Half the width of the lit gate in the middle of its foot.</param>
    /// <param name="Reach">How far its foot reaches to both sides, if it brings the land on which it stands.</param>
    /// <param name="Rise">How far up that land goes on behind it.</param>
    private sealed record Plan(Action<Masonry> Build, float Gate = 0, float Reach = 0, float Rise = 4);
}
