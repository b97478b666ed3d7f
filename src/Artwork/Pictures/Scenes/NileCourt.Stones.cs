using SkiaSharp;

namespace Artwork.Pictures.Scenes;

// Columns, gates and whatever else is hewn.
internal partial class NileCourt
{
    /// <summary>A block with a lit top, for whatever stands on it.</summary>
    public void Plinth(SKPoint foot, float half, float tall)
    {
        float top = tall * 0.3f, face = tall - top;
        Shade(foot, half);
        Add(Polygon.Of(new SKRect(foot.X - half, foot.Y - tall, foot.X + half, foot.Y)), Stone.Body);
        Stone.Lay((along, down) => new(foot.X - half + along, foot.Y - face + down), half * 2, face, face / 2,
            (along, _) => 0.12f + 0.22f * along / half, 2.4f);
        using var lit = Brush.Solid(Stone.Lit);
        canvas.DrawRect(foot.X - half, foot.Y - tall, half * 2, top, lit);
    }

    public void Obelisk(SKPoint foot, float half, float tall)
    {
        float bottom = 0.7f, top = tall / half, shoulder = top - 1.1f;
        Plinth(foot, half * 1.7f, half * 0.9f);
        Add(Polygon.Of(Twofold(foot, half, (1, bottom), (0.62f, shoulder))), Sand.Mix(Red, 0.16f), half * 0.16f);
        Add(Polygon.Of(Twofold(foot, half, (0.62f, shoulder), (0, top))), Gold, half * 0.16f);
        Write(foot, half, (0.42f, bottom + 0.2f, shoulder - 0.3f), half * 0.95f);
    }

    /// <summary>A column that opens like papyrus.</summary>
    public void Column(SKPoint foot, float half, float tall)
    {
        float top = tall / half, bell = top - 2.3f;
        Shade(foot, half * 1.5f);
        Add(Curves.Oval(foot.X, foot.Y - half * 0.2f, half * 1.5f, half * 0.5f), Stone.Body);
        Add(Polygon.Of(Twofold(foot, half, (1, 0.3f), (0.8f, bell))), Sand, half * 0.2f);
        Bands(foot.X, foot.Y - half * 1.3f, half * 0.96f, half * 0.34f, Lapis, Gold, Red);
        Write(foot, half, (0.5f, 1.7f, bell - 1.7f), half * 1.1f);
        Bands(foot.X, foot.Y - half * (bell - 1.2f), half * 0.84f, half * 0.34f, Red, Gold, Lapis);

        Add(Curves.Closed(Twofold(foot, half, (0.8f, bell - 0.2f), (0.9f, bell + 0.8f), (1.7f, top - 0.5f), (1.7f, top - 0.3f))), Teal, half * 0.2f);
        for (int i = -2; i <= 2; i++)
        {
            SKPoint At(float across, float up) => new(foot.X + half * (i * across), foot.Y - half * up);
            var wide = new SKPoint(half * 0.16f, 0);
            using var petal = Curves.Closed(At(0.28f, bell), At(0.52f, top - 1.1f) - wide, At(0.62f, top - 0.55f), At(0.52f, top - 1.1f) + wide);
            using var colour = Brush.Solid(i % 2 == 0 ? Gold : Red);
            canvas.DrawPath(petal, colour);
        }

        Add(Polygon.Of(SKRect.Create(foot.X - half * 1.1f, foot.Y - half * (top + 0.3f), half * 2.2f, half * 0.6f)), Stone.Lit);
    }

    /// <summary>What is left of one.</summary>
    public void Stump(SKPoint foot, float half, float tall)
    {
        SKPoint At(float across, float up) => new(foot.X + across * half, foot.Y - up * half);
        float top = tall / half;
        Shade(foot, half * 1.5f);
        Add(Curves.Oval(foot.X, foot.Y - half * 0.2f, half * 1.5f, half * 0.5f), Stone.Body);
        SKPoint[] shaft = [At(-1, 0.3f), At(-0.86f, top - 0.9f), At(-0.3f, top), At(0.1f, top - 0.7f), At(0.84f, top - 0.2f), At(1, 0.3f)];
        Add(Polygon.Of(shaft), Sand, half * 0.2f);
        Bands(foot.X, foot.Y - half * 1.3f, half * 0.96f, half * 0.34f, Lapis, Gold, Red);
    }

    /// <summary>A small temple for a golden idol, open in front.</summary>
    public void Shrine(SKPoint foot, float half, float tall)
    {
        for (int step = 0; step < 2; step++)
            Plinth(foot - new SKPoint(0, step * 13), half * (1.16f - 0.12f * step), 18);
        var floor = foot - new SKPoint(0, 28);
        float top = foot.Y - tall, wall = floor.Y - top - 26;
        Add(Polygon.Of(Twofold(floor, half, (1, 0), (0.93f, (tall - 48) / half))), Sand, 4);
        Stone.Lay((along, down) => new(foot.X - half + 4 + along, top + 24 + down), half * 2 - 8, wall, 13,
            (along, _) => 0.26f + 0.26f * along / half, 2.2f);
        var door = new SKRect(foot.X - half * 0.58f, top + 48, foot.X + half * 0.58f, floor.Y);
        using (var inside = Brush.Down(door.Top, door.Bottom, scene.Mood.Near, Red.Mix(scene.Mood.Near, 0.5f), Fire))
            scene.Ink(Polygon.Of(door), inside);
        Light.Glow(canvas, new SKPoint(foot.X, floor.Y - 26), half * 0.6f, Fire.Fade(0.8f));
        Cat(floor - new SKPoint(0, 1), door.Height * 0.74f, isGolden: true);
        Bands(foot.X, door.Top - 5, door.Width / 2 + 4, 5, Gold, Lapis);
        Cornice(new SKPoint(foot.X, top + 24), half * 0.96f, 24);
        WingedSun(new SKPoint(foot.X, top + 11), half * 0.78f, 9);
    }

    /// <summary>A gate between two sloping towers with painted giants, who look at each other.</summary>
    public void Pylon(SKPoint foot, float half, float tall)
    {
        float floor = foot.Y - tall * 0.05f, wide = half * 0.74f, high = tall * 0.86f;
        Shade(foot, half);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            SKPoint At(float x, float y) => new(foot.X + side * x * half, floor - y * tall);
            SKPoint[] face = [At(0.26f, 0), At(0.33f, 0.86f), At(0.90f, 0.86f), At(1, 0)];
            // The flank on which the moon shines shows how thick it is.
            SKPoint low = side > 0 ? face[3] : face[0], top = side > 0 ? face[2] : face[1];
            using (var flank = Brush.Down(top.Y, low.Y, Stone.Lit.Mix(scene.Mood.Moon, 0.45f), Stone.Lit, Stone.Body))
                scene.Ink(Polygon.Of(low, top, top + new SKPoint(half * 0.08f, tall * 0.03f), low + new SKPoint(half * 0.09f, -tall * 0.02f)), flank);
            Add(Polygon.Of(face), Sand, half * 0.02f);
            canvas.Save();
            using (var tower = Polygon.Of(face))
                canvas.ClipPath(tower, antialias: true);
            float left = MathF.Min(At(0.26f, 0).X, At(1, 0).X);
            Stone.Lay((along, down) => new(left + along, floor - high + down), wide, high, tall * 0.062f,
                (along, down) => 0.34f + 0.30f * along / wide - 0.16f * down / tall, 2.3f);
            canvas.Translate(foot.X + side * half * 0.68f, floor - tall * 0.79f);
            canvas.Scale(-side, 1);
            using (var giant = Glyphs.Fit("egyptian-walk", SKRect.Create(-half * 0.27f, 0, half * 0.54f, tall * 0.46f)))
                Carve(giant, side < 0 ? Lapis : Red, MathF.Max(1, tall * 0.006f));
            canvas.Restore();
            Cornice(At(0.615f, 0.86f), half * 0.30f, tall * 0.075f);
            Mast(At(0.38f, 0), At(0.40f, 1.06f), half * 0.2f, side < 0 ? Red : Teal);
        }

        Gate(foot, half * 0.30f, tall * 0.72f);
    }

    /// <summary>A door full of light.</summary>
    public void Gate(SKPoint foot, float half, float tall)
    {
        float floor = foot.Y - tall * 0.07f, top = foot.Y - tall * 0.89f, step = tall * 0.023f;
        Shade(foot, half * 1.2f);
        Add(Polygon.Of(new SKRect(foot.X - half, top, foot.X + half, floor)), Sand, half * 0.07f);
        var door = new SKRect(foot.X - half * 0.56f, top + tall * 0.17f, foot.X + half * 0.56f, floor);
        using (var light = Brush.Down(door.Top, door.Bottom, Fire.Mix(Red, 0.4f), Gold, SKColor.Parse("FFF6D0"), SKColors.White))
            scene.Ink(Polygon.Of(door), light);
        Light.Glow(canvas, new SKPoint(door.MidX, door.Bottom - door.Height * 0.3f), half * 1.3f, Fire.Fade(0.75f));
        Cornice(new SKPoint(foot.X, top), half * 1.06f, tall * 0.11f);
        WingedSun(new SKPoint(foot.X, top + tall * 0.09f), half * 0.9f, tall * 0.052f);
        for (int i = 2; i >= 0; i--)
        {
            float wide = half * (0.74f + 0.16f * i);
            Add(Polygon.Of(SKRect.Create(foot.X - wide, floor + step * i, wide * 2, step)), Stone.Lit.Mix(Fire, 0.25f), 1);
        }
    }

    /// <summary>A thick slab on a foot, whose face is smooth for a picture.</summary>
    public void Stele(SKPoint foot, float half, float tall)
    {
        float top = foot.Y - tall, front = top + 10;
        Plinth(foot, half * 1.12f, 22);
        Add(Polygon.Of(new SKRect(foot.X - half, front, foot.X + half, foot.Y - 15)), Stone.Body, 2.4f);
        scene.Ink(Polygon.Of(Twofold(new(foot.X, front), half, (1, 0), (1 - 4 / half, 10 / half))), Stone.Lit);
        using (var edge = Brush.Solid(Stone.Lit.Mix(SKColors.White, 0.5f)).Line(1.4f))
            canvas.DrawLine(foot.X - half, front, foot.X + half, front, edge);
        Bands(foot.X, foot.Y - 8, half * 1.1f, 4, Lapis, Gold);
    }

    /// <summary>A cat that sits upright, as the old gods liked to.</summary>
    public void Cat(SKPoint foot, float tall, bool isGolden = false)
    {
        SKPoint At(float x, float y) => new(foot.X + x * tall, foot.Y - y * tall);
        var (body, marks, eyes) = isGolden ? (Gold, Lapis, scene.InkColour) : (Basalt, Gold, Gold);
        Add(Curves.Closed(At(0.16f, 0.02f), At(0.40f, 0), At(0.42f, 0.08f), At(0.24f, 0.12f)), body, tall * 0.02f);
        Add(Curves.Closed(Twofold(foot, tall, (0.23f, -0.02f), (0.28f, 0.16f), (0.20f, 0.40f), (0.13f, 0.64f))), body, tall * 0.03f);
        var head = Twofold(foot, tall, (0, 0.62f), (0.17f, 0.74f), (0.20f, 0.86f), (0.19f, 1.06f), (0.15f, 1.06f), (0.07f, 0.93f));
        Add(Curves.Closed(head), body, tall * 0.025f);
        using (var line = Brush.Solid(scene.InkColour.Fade(0.8f)).Line(MathF.Max(1, tall * 0.014f)))
        {
            foreach (var (x, top) in (ReadOnlySpan<(float, float)>)[(-0.085f, 0.24f), (0, 0.40f), (0.085f, 0.24f)])
                canvas.DrawLine(At(x, 0.02f), At(x, top), line);
        }

        using (var collar = Brush.Solid(marks).Line(tall * 0.055f))
        using (var round = Curves.Open(At(-0.12f, 0.60f), At(0, 0.50f), At(0.12f, 0.60f)))
            canvas.DrawPath(round, collar);
        using var eye = Brush.Solid(eyes);
        foreach (float x in (ReadOnlySpan<float>)[-0.075f, 0.075f])
            canvas.DrawOval(At(x, 0.81f), new SKSize(tall * 0.034f, tall * 0.018f), eye);
    }

    /// <summary>The upper edge of a wall, which spreads like a row of palm leaves.</summary>
    private void Cornice(SKPoint middle, float half, float tall)
    {
        int leaves = (int)(half * 2 / MathF.Max(3.5f, tall * 0.42f));
        Add(Polygon.Of(Twofold(middle, half, (1, 0), (1.16f, tall / half))), Sand, tall * 0.1f);
        for (int i = 0; i < leaves; i++)
        {
            float x = half * (2 * (i + 0.5f) / leaves - 1);
            using var leaf = Brush.Solid((i % 3 == 0 ? Red : i % 3 == 1 ? Lapis : Teal).Mix(scene.Mood.Near, 0.1f)).Line(half / leaves * 1.1f);
            canvas.DrawLine(middle.X + x, middle.Y - tall * 0.14f, middle.X + x * 1.12f, middle.Y - tall * 0.78f, leaf);
        }
    }

    private void WingedSun(SKPoint middle, float reach, float size)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            SKPoint At(float x, float y) => new(middle.X + side * x * reach, middle.Y + y * size);
            Add(Curves.Closed(At(0, -0.4f), At(0.64f, -1), At(1, -0.2f), At(0.64f, 0.7f), At(0, 0.7f)), Gold, size * 0.16f);
        }

        Add(Curves.Oval(middle, size, size), Red, size * 0.18f);
    }

    /// <summary>A pole with a long pennant.</summary>
    private void Mast(SKPoint foot, SKPoint top, float reach, SKColor cloth)
    {
        SKPoint At(float x, float y) => top + new SKPoint(-x * reach, y * reach);
        foreach (var (colour, wide) in (ReadOnlySpan<(SKColor, float)>)[(scene.InkColour, 0.16f), (Bark.Mix(scene.Mood.Moon, 0.2f), 0.08f)])
        {
            using var pole = Brush.Solid(colour).Line(MathF.Max(1, reach * wide));
            canvas.DrawLine(foot, top, pole);
        }

        Add(Curves.Closed(At(0, 0.05f), At(0.5f, -0.1f), At(1.5f, 0.34f), At(1.5f, 0.36f), At(0.6f, 0.34f), At(0, 0.55f)), cloth, reach * 0.06f);
    }
}
