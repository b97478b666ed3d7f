using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Buildings that stand in the land.</summary>
internal static class CastleParts
{
    /// <summary>
    /// Behind the wall and on it: place, half the width and height in shares of the castle's height, and whether it has a pointed roof.
    /// </summary>
    private static readonly (float X, float Half, float Height, bool Roof)[]
        Keep = [(-0.27f, 0.075f, 0.62f, true), (0.33f, 0.075f, 0.58f, false), (0.03f, 0.100f, 0.82f, true)],
        Corners = [(-0.76f, 0.072f, 0.30f, false), (-0.50f, 0.062f, 0.40f, true), (0.55f, 0.062f, 0.38f, true), (0.82f, 0.072f, 0.29f, false)];

    /// <summary>How far beside the castle's middle its gate stands, in shares of its height.</summary>
    private const float GateSide = 0.03f;

    /// <summary>Half the room between its towers, in the same shares.</summary>
    private const float GateHalf = 0.13f;

    /// <summary>How much of a gate's width is open.</summary>
    public const float Opening = 0.6f;

    public static void Castle(Scene scene) => Draw(scene, scene.Width * 0.52f, scene.Height * 0.755f, scene.Height * 0.46f);

    /// <summary>The same with its gate in the middle, where a road ends.</summary>
    public static void RoadCastle(Scene scene)
    {
        float size = scene.Height * 0.46f, foot = scene.Height * 0.755f;
        Draw(scene, scene.Width / 2 - size * GateSide, foot, size);
        scene.RoadEnd = (new(scene.Width / 2, foot), size * GateHalf * Opening);
    }

    /// <summary>Further away, with its gate where the lantern road begins.</summary>
    public static void LanternCastle(Scene scene)
    {
        float size = scene.Height * 0.425f;
        var gate = RoadParts.GateOf(scene);
        Draw(scene, gate.X - size * GateSide, gate.Y, size);
    }

    /// <summary>Towers in the haze behind the houses of a town.</summary>
    public static void City(Scene scene)
    {
        var chance = scene.Chance(40);
        var (stone, foot) = (Masonry.Of(scene, chance, 0.22f), scene.Height * 0.765f);
        scene.Site = new SKRect(0, foot - scene.Height * 0.2f, scene.Width, foot);
        int towers = (int)(scene.Width / scene.Height * 7);
        scene.Paint(new SKRect(0, foot - scene.Height * 0.45f, scene.Width, foot), () =>
        {
            for (int i = 0; i < towers; i++)
            {
                float x = scene.Width * (i + 0.2f + chance.NextSingle() * 0.6f) / towers;
                float half = scene.Height * (0.020f + 0.012f * chance.NextSingle());
                float tall = scene.Height * (0.12f + 0.10f * chance.NextSingle());
                DrawTower(stone, x, foot, half, tall, 1 + i % 2, scene.Height * 0.014f);
            }
        });

        (string Glyph, string Roof)[] quarters =
            [("village", "orange"), ("medieval-village-01", "blue"), ("village", "violet"), ("medieval-village-01", "wood")];
        // Each is painted once: a town has many.
        float side = scene.Height * 0.19f;
        var pictures = quarters.Select(quarter =>
            BuildingFigure.Picture(quarter.Glyph, side, Tone.Find(quarter.Roof)!, scene.Canvas, scene.Mood.Far.Mix(scene.Mood.Near, 0.5f))).ToList();
        // Two rows with haze between them, and room for a street in the middle
        Row(scene.Height * 0.718f, side * 0.66f, scene.Height * 0.052f);
        SkyParts.Mist(scene);
        Row(foot, side, scene.Height * 0.112f);
        // Where a road enters the town
        float gate = scene.Height * 0.056f;
        scene.RoadEnd = (new(scene.Width / 2, foot), gate * Opening);
        scene.Paint(SKRect.Create(scene.Width / 2 - gate * 4, foot - gate * 4, gate * 8, gate * 4), () =>
            Gatehouse(Masonry.Of(scene, chance, 0.16f), scene.Width / 2, foot, gate, scene.Height * 0.011f));
        pictures.ForEach(picture => picture.Dispose());

        void Row(float level, float size, float street)
        {
            for (int i = 0; street + i * size * 0.8f < scene.Width / 2; i++)
            {
                for (int way = 0; way < 2; way++)
                {
                    float middle = scene.Width / 2 + (way * 2 - 1) * (street + size * (0.46f + 0.8f * i));
                    scene.Canvas.DrawImage(pictures[(i * 3 + way) % pictures.Count], SKRect.Create(
                        middle - size / 2,
                        level - size * 0.95f + scene.Height * 0.003f * (i % 3), size, size), new SKSamplingOptions(SKFilterMode.Linear));
                }
            }
        }
    }

    /// <summary>One high tower that reaches into the clouds.</summary>
    public static void Tower(Scene scene) => scene.Paint(() => Storeys(scene, 1, scene.Height * 1.03f));

    /// <summary>The same on the ground, with a gate at which a road ends.</summary>
    public static void RoadTower(Scene scene)
    {
        float x = scene.Width / 2, foot = scene.Height * 0.735f, half = scene.Height * 0.056f, wide = scene.Height * 0.12f;
        scene.Site = new SKRect(x - wide * 2, foot - wide, x + wide * 2, foot);
        scene.RoadEnd = (new(x, foot), half * Opening);
        scene.Paint(() =>
        {
            Storeys(scene, 2, foot);
            Light.Shine(scene.Canvas, new SKPoint(x, foot - half * 0.2f), half * 3.2f, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.45f).Fade(0.8f));
            Gate(scene, x, foot, half);
            Foot(scene, x, foot, wide / 0.86f);
        });
    }

    /// <summary>What is left of a castle, where somebody still keeps a light in the gate at which a road ends.</summary>
    public static void RoadRuin(Scene scene)
    {
        float x = scene.Width / 2, foot = scene.Height * 0.741f, side = scene.Height * 0.54f, half = side * 0.05f;
        // Its gate stands beside its middle.
        float left = x - side * 0.45f;
        scene.Site = new SKRect(left, foot - side / 2, left + side, foot);
        // The road lies on the bank before it.
        scene.RoadEnd = (new(x, foot - scene.Height * 0.008f), half);
        using var ruin = BuildingFigure.Picture("castle-ruins", side, Tone.Find("green")!, scene.Canvas, scene.Mood.Far.Mix(scene.Mood.Near, 0.5f));
        var area = SKRect.Create(left, foot - side * 0.95f, side, side);
        scene.Canvas.SaveLayer(area, null);
        scene.Canvas.DrawImage(ruin, area, new SKSamplingOptions(SKFilterMode.Linear));
        // The moon shines on its right, and on that of its tower.
        var (dark, light) = (scene.InkColour.Fade(0.70f), scene.Mood.Moon.Fade(0.50f));
        Shine(new SKRect(left, area.Top, area.Right, area.Bottom), dark, dark.Fade(0.6f), dark.Fade(0.3f), light.Fade(0), light.Fade(0.7f));
        Shine(new SKRect(left + side * 0.50f, area.Top, left + side * 0.82f, area.Top + side * 0.70f), dark, dark.Fade(0), light.Fade(0.6f), light);
        scene.Canvas.Restore();

        void Shine(SKRect part, params SKColor[] across)
        {
            using var light = Brush.Linear(new(part.Left, 0), new(part.Right, 0), across).Mode(SKBlendMode.SrcATop);
            scene.Canvas.DrawRect(part, light);
        }
    }

    /// <param name="lowest">It reaches down to the foot.</param>
    private static void Storeys(Scene scene, int lowest, float foot)
    {
        var stone = Masonry.Of(scene, scene.Chance(41));
        var (x, ground, rise) = (scene.Width * 0.5f, scene.Height * 1.03f, scene.Height * 0.165f);
        for (int floor = 4; floor >= lowest; floor--)
        {
            var (half, top) = (scene.Height * (0.15f - floor * 0.0175f), ground - (floor + 1) * rise);
            float bottom = floor > lowest ? ground - (floor - 0.1f) * rise : foot;
            var tower = new RoundTower(stone, x, half, bottom, scene.Height * 0.021f);
            tower.DrawWall(top);
            if (floor == 4)
                tower.DrawRoof(top - half * 0.2f, half * 3, Tiles(scene), Cloth(scene));
            // Low enough to leave the windows behind them free
            tower.DrawCrown(top, floor < 4, tooth: 0.18f);
            for (int window = -1; window <= 1; window++)
                tower.DrawWindow(top + rise * 0.34f, window * 0.62f, scene.Height * 0.0085f);
        }
    }

    /// <summary>On a pole, in a wind from the left.</summary>
    public static void Pennant(Scene scene, SKPoint foot, float tall, SKColor cloth)
    {
        using (var pole = Brush.Solid(scene.InkColour).Line(MathF.Max(1, scene.Height * 0.0025f)))
            scene.Canvas.DrawLine(foot.X, foot.Y, foot.X, foot.Y - tall, pole);
        float length = tall * 1.05f, wide = tall * 0.42f, top = foot.Y - tall;
        using var builder = new SKPathBuilder();
        builder.MoveTo(foot.X, top);
        builder.CubicTo(foot.X + length * 0.35f, top - wide * 0.35f, foot.X + length * 0.6f, top + wide * 0.5f, foot.X + length, top + wide * 0.25f);
        builder.CubicTo(foot.X + length * 0.6f, top + wide * 0.85f, foot.X + length * 0.35f, top + wide * 0.55f, foot.X, top + wide);
        builder.Close();
        using var folds = Brush.Linear(
            foot, new(foot.X + length, foot.Y), cloth, cloth.Mix(scene.Mood.Near, 0.35f),
            cloth.Mix(scene.Mood.Moon, 0.25f), cloth.Mix(scene.Mood.Near, 0.2f));
        scene.Ink(builder.Detach(), folds);
    }

    /// <summary>A lit window, whose light falls on the stones around it.</summary>
    public static void Window(Scene scene, float x, float y, float half, float size)
    {
        Light.Shine(scene.Canvas, new SKPoint(x, y + size * 1.6f), size * 6.5f, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.55f).Fade(0.6f));
        using (var frame = Brush.Solid(scene.InkColour))
            scene.Canvas.DrawRoundRect(x - half * 1.45f, y - size * 2.2f, half * 2.9f, size * 4.5f, half * 1.45f, half * 1.45f, frame);
        using (var lamp = Brush.Down(
            y - size * 1.8f, y + size * 1.8f, scene.Mood.Lamp.Mix(scene.Mood.Low, 0.35f), scene.Mood.Lamp, SKColor.Parse("FFF0C0")))
            scene.Canvas.DrawRoundRect(x - half, y - size * 1.8f, half * 2, size * 3.6f, half, half, lamp);
        using var sill = Brush.Solid(scene.Mood.Lamp.Fade(0.7f));
        scene.Canvas.DrawRect(x - half * 1.6f, y + size * 2.2f, half * 3.2f, MathF.Max(1, size * 0.4f), sill);
    }

    private static void Draw(Scene scene, float x, float foot, float size) =>
        scene.Paint(new SKRect(x - size * 1.25f, foot - size * 1.3f, x + size * 1.3f, foot + size * 0.47f), () =>
    {
        scene.Site = new SKRect(x - size, foot - size, x + size, foot);
        var (chance, course) = (scene.Chance(42), scene.Height * 0.0125f);
        var far = Masonry.Of(scene, chance, 0.10f);
        Hall(far, new SKRect(x - size * 0.25f, foot - size * 0.40f, x + size * 0.32f, foot), course);
        foreach (var tower in Keep)
            DrawTower(far, x + tower.X * size, foot, tower.Half * size, tower.Height * size, tower.Roof ? 1 : 0, course);
        // Haze lies between them and the wall before them.
        using (var haze = Brush.Down(foot - size * 0.5f, foot - size * 0.15f, scene.Mood.Low.Fade(0), scene.Mood.Low.Fade(0.34f))
            .Mode(SKBlendMode.SrcATop))
            scene.Canvas.DrawRect(x - size, foot - size * 0.5f, size * 2, size * 0.5f, haze);

        var near = Masonry.Of(scene, chance);
        Curtain(near, new SKRect(x - size * 0.78f, foot - size * 0.19f, x + size * 0.84f, foot), course);
        foreach (float side in (ReadOnlySpan<float>)[-0.32f, 0.38f])
            Banner(scene, new SKPoint(x + side * size, foot - size * 0.172f), size * 0.026f);
        foreach (var tower in Corners)
            DrawTower(near, x + tower.X * size, foot, tower.Half * size, tower.Height * size, tower.Roof ? 1 : 0, course);
        Gatehouse(near, x + size * GateSide, foot, size * GateHalf, course);
        Foot(scene, x, foot, size);
    });

    /// <param name="roof">1 for a pointed one, 2 for a low one, 0 for battlements.</param>
    public static void DrawTower(Masonry stone, float x, float foot, float half, float tall, int roof, float course)
    {
        var (tower, top) = (new RoundTower(stone, x, half, foot, course), foot - tall);
        tower.DrawWall(top);
        if (roof > 0)
            tower.DrawRoof(top - half * 0.24f, half * (roof == 1 ? 2.9f : 1.7f), Tiles(stone.Scene), Cloth(stone.Scene));
        tower.DrawCrown(top, roof == 0);
        // Which windows are lit follows from the tower's shape, so that it stays the same in a picture of another size.
        int lit = (int)(tall / half * 11) % 3;
        for (float y = top + half * 1.1f; y < foot - half * 2.4f; y += half * 1.8f)
        {
            if (++lit % 3 != 0)
                tower.DrawWindow(y, lit % 2 == 0 ? 0.15f : -0.35f, half * 0.15f);
        }
    }

    /// <summary>A house with high windows under a steep roof, between the towers.</summary>
    private static void Hall(Masonry stone, SKRect area, float course)
    {
        var scene = stone.Scene;
        float rise = area.Height * 0.42f, slope = area.Width * 0.06f;
        scene.Ink(Polygon.Of(area), stone.Joint);
        scene.Ink(Polygon.Of(
        [
            new(area.Left - 3, area.Top), new(area.Left + slope, area.Top - rise),
            new(area.Right - slope, area.Top - rise), new(area.Right + 3, area.Top),
        ]), stone.Joint);
        stone.Tiles(Tiles(scene)).Lay(
            (along, down) => new(area.MidX + (along - area.Width / 2) * (1 - 2 * slope / area.Width * (1 - down / rise)), area.Top - rise + down),
            area.Width, rise, course, (along, _) => 0.30f + 0.3f * along / area.Width, 0.9f);
        stone.Lay((along, down) => new(area.Left + along, area.Top + down), area.Width, area.Height * 0.6f, course, (_, down) =>
            0.12f + 0.3f * down / area.Height);
        if (scene.IsSnowy)
            SnowParts.Roof(scene, stone.Chance, (across, down) => new(
                area.MidX + (across - 0.5f) * (area.Width - 2 * slope * (1 - down)), area.Top - rise * (1 - down)), 0.7f);
        for (float x = area.Left + area.Width * 0.12f; x < area.Right; x += area.Width * 0.11f)
            Window(scene, x, area.Top + area.Height * 0.2f, scene.Height * 0.0042f, scene.Height * 0.0058f);
    }

    /// <summary>The wall around all of it, which hides the feet of what stands behind.</summary>
    public static void Curtain(Masonry stone, SKRect area, float course)
    {
        var scene = stone.Scene;
        float tooth = course * 1.25f;
        for (float x = area.Left; x < area.Right; x += tooth * 2)
        {
            scene.Ink(Polygon.Of(new SKRect(x, area.Top - tooth, x + tooth * 1.15f, area.Top + 2)), stone.Body.Mix(stone.Lit, 0.25f));
            using var edge = Brush.Solid(stone.Lit.Fade(0.8f));
            scene.Canvas.DrawRect(x, area.Top - tooth, tooth * 1.15f, MathF.Max(1, tooth * 0.12f), edge);
            if (scene.IsSnowy)
                SnowParts.Cap(scene, stone.Chance, new SKPoint(x, area.Top - tooth), new SKPoint(x + tooth * 1.15f, area.Top - tooth), tooth * 0.35f);
        }

        scene.Ink(Polygon.Of(area), stone.Joint);
        stone.Lay((along, down) => new(area.Left + along, area.Top + down), area.Width, area.Height, course, (along, down) =>
            0.34f - 0.22f * down / area.Height + 0.06f * MathF.Sin(along / course * 0.35f));
        using var ledge = Brush.Solid(stone.Lit.Fade(0.55f));
        scene.Canvas.DrawRect(area.Left, area.Top, area.Width, MathF.Max(1, course * 0.14f), ledge);
        using var below = Brush.Down(area.Top, area.Top + course * 1.3f, scene.InkColour.Fade(0.5f), scene.InkColour.Fade(0));
        scene.Canvas.DrawRect(area.Left, area.Top + course * 0.14f, area.Width, course * 1.3f, below);
    }

    public static void Banner(Scene scene, SKPoint top, float half)
    {
        var cloth = scene.Mood.Cloth;
        SKPoint At(float across, float down) => top + new SKPoint(across * half, down * half);
        using var folds = Brush.Linear(
            At(-1, 0), At(1, 0), cloth.Mix(scene.Mood.Near, 0.4f), cloth, cloth.Mix(scene.Mood.Near, 0.45f), cloth.Mix(scene.Mood.Moon, 0.2f));
        scene.Ink(Polygon.Of([At(-1, 0), At(1, 0), At(1, 2.5f), At(0, 3.2f), At(-1, 2.5f)]), folds);
        using var sign = Light.Star(At(0, 1.4f), half * 0.62f, half * 0.24f, 8);
        using var thread = Brush.Solid(scene.Mood.Lamp.Mix(scene.Mood.Near, 0.2f));
        scene.Canvas.DrawPath(sign, thread);
    }

    /// <summary>Two towers with the gate between them, whose light falls on both.</summary>
    public static void Gatehouse(Masonry stone, float x, float foot, float half, float course)
    {
        var scene = stone.Scene;
        Curtain(stone, new SKRect(x - half * 0.9f, foot - half * 2.45f, x + half * 0.9f, foot), course);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            var tower = new RoundTower(stone, x + side * half * 1.12f, half * 0.44f, foot, course);
            tower.DrawWall(foot - half * 2.5f);
            tower.DrawCrown(foot - half * 2.5f, true);
            tower.DrawWindow(foot - half * 1.65f, 0, half * 0.06f);
        }

        Light.Shine(scene.Canvas, new SKPoint(x, foot - half * 0.2f), half * 3.6f, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.45f).Fade(0.8f));
        Gate(scene, x, foot, half);
    }

    /// <summary>Grass and bushes where the walls stand, and the hill below them, which is lost in that of the land.</summary>
    private static void Foot(Scene scene, float x, float foot, float size)
    {
        var chance = scene.Chance(43);
        var grass = scene.IsSnowy ? SnowParts.On(scene).Mix(scene.Mood.Middle, 0.45f) : scene.Mood.Far.Mix(scene.Mood.Near, 0.34f);
        float gate = x + size * GateSide;
        List<SKPoint> edge = [new(x + size * 1.25f, foot + size * 0.2f), new(x - size * 1.2f, foot + size * 0.2f)];
        for (float share = -1.2f; share <= 1.25f; share += 0.02f)
        {
            float aside = MathF.Max(0, MathF.Abs(share - 0.03f) - 0.78f);
            // Snow has drifted against the walls, but not before the gate.
            float drift = scene.IsSnowy ? 0.022f * Brushwork.Smooth(0.14f, 0.26f, MathF.Abs(share - GateSide)) : 0;
            edge.Add(new(x + share * size, foot + size * (0.42f * aside * aside - 0.006f * chance.NextSingle() + 0.004f - drift)));
        }

        using (var hill = Polygon.Of([.. edge]))
        using (var slope = Brush.Down(foot, foot + size * (scene.IsSnowy ? 0.03f : 0.17f), grass, grass.Fade(0.85f), grass.Fade(0)))
            scene.Canvas.DrawPath(hill, slope);
        using (var contact = Brush.Down(
            foot - size * 0.05f, foot + size * 0.02f, scene.InkColour.Fade(0),
            scene.InkColour.Fade(0.5f), scene.InkColour.Fade(0)).Mode(SKBlendMode.SrcATop))
            scene.Canvas.DrawRect(x - size * 0.84f, foot - size * 0.05f, size * 1.76f, size * 0.07f, contact);
        for (int i = 0; i < 26 && !scene.IsSnowy; i++)
        {
            float place = x + size * (-0.86f + 1.8f * (i + chance.NextSingle()) / 26), tall = size * (0.022f + 0.035f * chance.NextSingle());
            if (MathF.Abs(place - gate) > size * 0.16f)
                Greenery.Bush(scene, chance, new(place, foot + size * 0.012f), tall, 0.25f);
        }
    }

    /// <summary>The light that falls out of a gate onto the way before it.</summary>
    /// <param name="half">Of the opening.</param>
    public static void GateLight(Scene scene, SKPoint foot, float half)
    {
        var lamp = scene.Mood.Lamp;
        float reach = half * 1.1f, spread = half * 2.3f;
        SKPoint At(float across, float down) => foot + new SKPoint(across, down);
        using (var beam = Polygon.Of([At(-half, 0), At(half, 0), At(spread, reach), At(-spread, reach)]))
        using (var light = Brush.Down(foot.Y, foot.Y + reach, lamp.Fade(0.55f), lamp.Fade(0.16f), lamp.Fade(0)).Blur(half * 0.07f))
            scene.Canvas.DrawPath(beam, light);
        Light.Shine(scene.Canvas, At(0, half * 0.16f), half * 3.6f, lamp.Mix(scene.Mood.Near, 0.5f).Fade(0.7f), 0.26f);
    }

    private static SKColor Tiles(Scene scene) => scene.Mood.Cloth.Mix(scene.Mood.Moon, 0.10f);

    private static SKColor Cloth(Scene scene) => scene.Mood.Lamp.Mix(scene.Mood.Low, 0.4f);

    public static void Gate(Scene scene, float x, float foot, float half)
    {
        using var builder = new SKPathBuilder();
        float top = foot - half * 1.95f;
        builder.AddRoundRect(new SKRect(x - half * 0.6f, top, x + half * 0.6f, foot + half * 0.6f), half * 0.6f, half * 0.6f);
        using var gate = builder.Detach();
        Light.Glow(scene.Canvas, new SKPoint(x, foot - half * 0.4f), half * 2, scene.Mood.Lamp.Fade(0.35f));
        scene.Canvas.Save();
        scene.Canvas.ClipRect(new SKRect(0, 0, scene.Width, foot));
        using (var stone = Brush.Solid(scene.Mood.Far.Mix(scene.Mood.Near, 0.15f)).Line(half * 0.16f))
            scene.Canvas.DrawPath(gate, stone);
        using (var glow = Brush.Down(top, foot, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.45f), scene.Mood.Lamp))
            scene.Canvas.DrawPath(gate, glow);
        scene.Canvas.ClipPath(gate, antialias: true);
        // The thickness of the wall, and the yard behind it
        using (var inside = Brush.Linear(
            new(x - half * 0.6f, 0), new(x - half * 0.36f, 0),
            scene.Mood.Near.Mix(scene.Mood.Lamp, 0.35f), scene.Mood.Near.Mix(scene.Mood.Lamp, 0.6f)))
            scene.Canvas.DrawRect(x - half * 0.6f, top, half * 0.24f, half * 2, inside);
        using (var floor = Polygon.Of(
        [
            new(x - half * 0.36f, foot - half * 0.34f), new(x + half * 0.6f, foot - half * 0.34f),
            new(x + half * 0.6f, foot), new(x - half * 0.6f, foot),
        ]))
        using (var slabs = Brush.Down(
            foot - half * 0.34f, foot, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.30f), scene.Mood.Lamp.Mix(scene.Mood.Low, 0.25f)))
            scene.Canvas.DrawPath(floor, slabs);
        // The raised portcullis
        using var iron = Brush.Solid(scene.Mood.Near).Line(half * 0.055f);
        for (int i = -2; i <= 2; i++)
            scene.Canvas.DrawLine(x + i * half * 0.2f, top, x + i * half * 0.2f, top + half * 0.72f, iron);
        for (int i = 1; i <= 2; i++)
            scene.Canvas.DrawLine(x - half, top + i * half * 0.27f, x + half, top + i * half * 0.27f, iron);
        scene.Canvas.Restore();
    }
}
