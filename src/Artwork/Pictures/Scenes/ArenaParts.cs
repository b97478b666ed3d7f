using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>An arena as those who fight there see it: two storeys of arches with its crowd around a floor of sand.</summary>
internal static class ArenaParts
{
    // Levels of the far wall, as shares of the height. It comes nearer at both sides, and grows with that.
    private const float Eye = 0.50f, Top = 0.335f, Ledge = 0.468f, Parapet = 0.60f, Sand = 0.650f;

    private const float Bend = 0.46f;

    /// <summary>From one arch to the next, as a share of the height.</summary>
    private const float Pitch = 0.108f;

    /// <summary>The arches over which a pennant flies, and how high its pole is.</summary>
    private static readonly int[] Poles = [-8, -5, -2, 2, 5, 8];

    private const float PoleHeight = 0.062f;

    public static void Arena(Scene scene)
    {
        var chance = scene.Chance(62);
        var stone = Masonry.Of(scene, chance, 0.06f);
        int reach = ReachOf(scene);
        scene.Paint(new SKRect(0, scene.Height * 0.08f, scene.Width, MathF.Min(scene.Height, At(scene, reach, Sand + 0.02f).Y)), () =>
        {
            DrawGallery(scene, chance);
            DrawWall(scene, stone);
            for (int i = -reach; i <= reach; i++)
            {
                if (i != 0)
                    DrawArch(stone, i, Top + 0.028f, Ledge - 0.004f);
                if (Math.Abs(i) > 1)
                    DrawArch(stone, i, Ledge + 0.024f, Parapet);
            }

            DrawLedge(stone, Top, 0.013f);
            DrawLedge(stone, Ledge, 0.010f);
            DrawLedge(stone, Parapet, 0.008f);
            DrawBox(scene, stone);
            DrawGate(scene, stone);
            for (int i = -reach; i <= reach; i++)
            {
                if (Math.Abs(i) is 3 or 6 or 9)
                    DrawBanner(scene, i - MathF.Sign(i) * 0.5f);
            }
        });
        DrawSand(scene, chance);
        using (var torch = Flame(scene, "primitive-torch", -45))
        {
            foreach (float place in (ReadOnlySpan<float>)[-7.5f, -4.5f, -1.5f, 1.5f, 4.5f, 7.5f])
                DrawTorch(scene, torch, place);
        }

        using (var bowl = Flame(scene, "fire-bowl", 0))
        {
            foreach (float place in (ReadOnlySpan<float>)[-6.6f, -3.4f, 3.4f, 6.6f])
                DrawBowl(scene, bowl, place);
        }

        for (int i = 1; i < Poles.Length; i++)
            DrawLanterns(scene, Poles[i - 1], Poles[i]);
    }

    /// <summary>How many arches are seen to either side of the middle, the last of them in part.</summary>
    private static int ReachOf(Scene scene) => (int)(MathF.Atan(scene.Width / scene.Height / 2 * MathF.Sqrt(Bend)) / (Pitch * MathF.Sqrt(Bend))) + 1;

    /// <summary>A place on the wall: the arch, counted from the middle, and the level.</summary>
    private static SKPoint At(Scene scene, float arch, float level)
    {
        float root = MathF.Sqrt(Bend), x = MathF.Tan(Math.Clamp(arch * Pitch * root, -1.4f, 1.4f)) / root;
        return new(scene.Width / 2 + x * scene.Height, scene.Height * (Eye + (level - Eye) * (1 + Bend * x * x)));
    }

    /// <summary>How much larger the wall looks than in the middle.</summary>
    private static float Near(float arch) => MathF.Pow(1 / MathF.Cos(Math.Clamp(arch * Pitch * MathF.Sqrt(Bend), -1.4f, 1.4f)), 2);

    private static SKPath Band(Scene scene, float top, float bottom)
    {
        int reach = ReachOf(scene) + 1;
        return Polygon.Of([
            .. Enumerable.Range(-reach * 2, reach * 4 + 1).Select(i => At(scene, i / 2f, top)),
            .. Enumerable.Range(-reach * 2, reach * 4 + 1).Select(i => At(scene, -i / 2f, bottom))]);
    }

    private static void DrawWall(Scene scene, Masonry stone)
    {
        scene.Ink(Band(scene, Top, Sand + 0.02f), stone.Joint);
        float reach = ReachOf(scene) + 0.5f;
        // In units of a pitch, so that stones grow with the wall.
        stone.Lay((along, down) => At(scene, along / scene.Height / Pitch - reach, Top + down / scene.Height),
            reach * 2 * Pitch * scene.Height, (Sand - Top) * scene.Height, scene.Height * 0.0175f,
            (along, down) => LightAt(along / scene.Height / Pitch - reach, Top + down / scene.Height));
    }

    /// <summary>Moonlight on the left, as the moon stands on the right, and less of it further down.</summary>
    private static float LightAt(float arch, float level) => 0.34f - 0.030f * arch - 0.4f * (level - Top);

    private static void DrawArch(Masonry stone, int arch, float top, float bottom)
    {
        var (scene, chance) = (stone.Scene, stone.Chance);
        SKPoint In(float across, float level) => At(scene, arch + across * 0.5f, level);
        SKPath Opening(float half) => Polygon.Of([
            In(-half, bottom), .. Enumerable.Range(0, 9).Select(i => In(
                -half * MathF.Cos(MathF.PI * i / 8),
                top + 0.036f - (0.036f + (half - 0.62f) * 0.05f) * MathF.Sin(MathF.PI * i / 8))), In(half, bottom)]);

        scene.Ink(Opening(0.76f), stone.In(LightAt(arch, top) + 0.14f));
        using (var wedge = Brush.Solid(stone.Joint).Line(MathF.Max(1, scene.Height * 0.0016f)))
        {
            for (int i = 1; i < 8; i++)
            {
                float angle = MathF.PI * i / 8;
                scene.Canvas.DrawLine(
                    In(-0.62f * MathF.Cos(angle), top + 0.036f * (1 - MathF.Sin(angle))),
                    In(-0.76f * MathF.Cos(angle), top + 0.036f - 0.043f * MathF.Sin(angle)), wedge);
            }
        }

        var warm = scene.Mood.Lamp.Mix(scene.Mood.Near, 0.36f + 0.20f * chance.NextSingle());
        var (upper, lower) = (In(0, top), In(0, bottom));
        using (var inside = Brush.Down(upper.Y, lower.Y, scene.InkColour, scene.Mood.Near.Mix(warm, 0.55f), warm))
            scene.Ink(Opening(0.62f), inside);
        using var opening = Opening(0.62f);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(opening, antialias: true);
        float size = Near(arch) * scene.Height * 0.0105f;
        for (int row = 0; row < 2; row++)
        {
            for (float across = -0.5f + row * 0.16f; across < 0.6f; across += 0.32f)
                DrawGuest(scene, chance, In(
                    across + 0.06f * (chance.NextSingle() - 0.5f), bottom - 0.030f + row * 0.020f), size * (1 + 0.1f * row), row);
        }

        scene.Canvas.Restore();
        // What they lean on
        using var rail =
            Polygon.Of([In(-0.66f, bottom - 0.012f), In(0.66f, bottom - 0.012f), In(0.66f, bottom + 0.002f), In(-0.66f, bottom + 0.002f)]);
        using (var face = Brush.Solid(stone.In(LightAt(arch, bottom) + 0.1f)))
            scene.Canvas.DrawPath(rail, face);
        using var edge = Brush.Solid(stone.Lit.Fade(0.5f)).Line(MathF.Max(1, scene.Height * 0.0018f));
        scene.Canvas.DrawLine(In(-0.66f, bottom - 0.012f), In(0.66f, bottom - 0.012f), edge);
    }

    /// <summary>Those who found no seat look over the upper edge, dark against the sky.</summary>
    private static void DrawGallery(Scene scene, Random chance)
    {
        using var dark = Brush.Solid(scene.Mood.Near.Mix(scene.Mood.Far, 0.35f));
        for (float arch = -10; arch < 10; arch += 0.13f + 0.12f * chance.NextSingle())
        {
            var place = At(scene, arch, Top - 0.015f);
            float size = Near(arch) * scene.Height * 0.0062f, tall = size * (1.1f + 0.8f * chance.NextSingle());
            if (chance.Next(5) == 0)
                continue;
            scene.Canvas.DrawOval(place.X, place.Y + size, size * 1.5f, tall * 1.3f, dark);
            scene.Canvas.DrawOval(place.X, place.Y - tall, size * 0.8f, size, dark);
        }

        foreach (int arch in Poles)
            CastleParts.Pennant(scene, At(scene, arch, Top), Near(arch) * scene.Height * PoleHeight, scene.Mood.Cloth.Mix(scene.Mood.Near, 0.25f));
    }

    /// <summary>A head and shoulders, dark against the light from within; a few wave flags.</summary>
    private static void DrawGuest(Scene scene, Random chance, SKPoint neck, float size, int row)
    {
        var cloth = Colours.Of(360 * chance.NextSingle(), 0.44f, 0.34f).Mix(scene.Mood.Near, 0.50f - 0.20f * row);
        var skin = Colours.Of(45, 0.34f + 0.36f * chance.NextSingle(), 0.28f).Mix(scene.Mood.Near, 0.44f - 0.16f * row);
        size *= 0.86f + 0.28f * chance.NextSingle();
        neck.Y -= size * 0.7f * chance.NextSingle();
        if (chance.Next(9) == 0)
            CastleParts.Pennant(scene, neck, size * 3.4f, scene.Mood.Cloth.Mix(scene.Mood.Near, 0.35f));

        using var ink = Brush.Solid(scene.InkColour.Fade(0.85f));
        using var paint = Brush.Solid(cloth);
        scene.Canvas.DrawOval(neck.X, neck.Y + size * 1.5f, size * 1.34f, size * 1.65f, ink);
        scene.Canvas.DrawOval(neck.X, neck.Y + size * 1.6f, size * 1.14f, size * 1.5f, paint);
        scene.Canvas.DrawOval(neck.X, neck.Y - size * 0.55f, size * 0.82f, size * 0.94f, ink);
        paint.Color = skin;
        scene.Canvas.DrawOval(neck.X, neck.Y - size * 0.5f, size * 0.64f, size * 0.76f, paint);
        // Hair, a cap or a wide hat
        int hat = chance.Next(4);
        paint.Color = hat < 2 ? scene.InkColour.Mix(skin, 0.15f + 0.4f * chance.NextSingle()) : cloth.Mix(scene.Mood.Lamp, 0.15f);
        scene.Canvas.DrawOval(neck.X, neck.Y - size * 0.95f, size * (hat == 3 ? 1.2f : 0.72f), size * (hat == 3 ? 0.26f : 0.46f), paint);
        if (hat == 3)
            scene.Canvas.DrawOval(neck.X, neck.Y - size * 1.2f, size * 0.6f, size * 0.42f, paint);
    }

    private static void DrawLedge(Masonry stone, float level, float thick)
    {
        var scene = stone.Scene;
        using (var face = Brush.Linear(
            new(0, 0), new(scene.Width, 0), stone.Body.Mix(stone.Lit, 0.75f), stone.Body.Mix(stone.Lit, 0.25f), stone.Body))
            scene.Ink(Band(scene, level - thick, level + thick * 0.5f), face);
        using var shade = Band(scene, level + thick * 0.5f, level + thick * 1.9f);
        using var dark = Brush.Solid(scene.InkColour.Fade(0.45f));
        scene.Canvas.DrawPath(shade, dark);
    }

    /// <summary>The box of honour: curtains, a canopy and the chair of somebody who is always late.</summary>
    private static void DrawBox(Scene scene, Masonry stone)
    {
        var (cloth, gold) = (scene.Mood.Cloth, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.28f));
        SKPoint In(float across, float level) => At(scene, across, Top + level);
        const float Floor = Ledge - Top;
        using (var warm = Brush.Down(
            In(0, 0).Y, In(0, Floor).Y, scene.InkColour, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.66f), scene.Mood.Lamp.Mix(scene.Mood.Near, 0.38f)))
            scene.Ink(Polygon.Of([In(-0.95f, Floor), In(-0.95f, 0.01f), In(0.95f, 0.01f), In(0.95f, Floor)]), warm);
        using (var frame = Brush.Linear(In(-0.3f, 0), In(0.3f, 0), gold.Mix(scene.Mood.Near, 0.45f), gold, gold.Mix(scene.Mood.Near, 0.3f)))
            scene.Ink(Curves.Closed(
                In(-0.27f, Floor), In(-0.27f, Floor), In(-0.25f, 0.075f), In(-0.21f, 0.050f), In(0, 0.038f),
                In(0.21f, 0.050f), In(0.25f, 0.075f), In(0.27f, Floor), In(0.27f, Floor)), frame);
        scene.Ink(Curves.Closed(
            In(-0.18f, Floor), In(-0.18f, Floor), In(-0.17f, 0.078f), In(0, 0.054f),
            In(0.17f, 0.078f), In(0.18f, Floor), In(0.18f, Floor)), cloth.Mix(scene.Mood.Near, 0.45f));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var folds = Brush.Linear(In(side * 0.98f, 0), In(side * 0.36f, 0),
                cloth.Mix(scene.Mood.Near, 0.5f), cloth, cloth.Mix(scene.Mood.Near, 0.55f), cloth,
                cloth.Mix(scene.Mood.Near, 0.55f), cloth.Mix(scene.Mood.Moon, 0.1f), cloth.Mix(scene.Mood.Near, 0.5f));
            scene.Ink(Curves.Closed(
                In(side * 0.98f, 0.005f), In(side * 0.98f, 0.005f), In(side * 0.34f, 0.005f), In(side * 0.30f, 0.012f),
                In(side * 0.42f, 0.065f), In(side * 0.80f, 0.090f), In(side * 0.70f, 0.100f), In(side * 0.66f, Floor),
                In(side * 0.66f, Floor), In(side * 0.98f, Floor), In(side * 0.98f, Floor)), folds);
            using var tie = Brush.Solid(gold).Line(scene.Height * 0.004f);
            scene.Canvas.DrawLine(In(side * 0.97f, 0.088f), In(side * 0.74f, 0.094f), tie);
        }

        // The rail
        scene.Ink(Polygon.Of(
            [In(-1.02f, Floor - 0.020f), In(1.02f, Floor - 0.020f), In(1.02f, Floor), In(-1.02f, Floor)]), stone.Body.Mix(stone.Lit, 0.35f));
        // The canopy stands out, and its hem hangs in scallops.
        const int Scallops = 11, Steps = 5;
        List<SKPoint> canopy =
        [
            In(-1.16f, 0.018f), In(-1.02f, -0.010f), In(-0.80f, -0.026f), In(-0.34f, -0.034f),
            In(0, -0.054f), In(0.34f, -0.034f), In(0.80f, -0.026f), In(1.02f, -0.010f), In(1.16f, 0.018f),
        ];
        for (int i = 0; i <= Scallops * Steps; i++)
            canopy.Add(In(1.16f - 2.32f * i / (Scallops * Steps), 0.020f + 0.011f * MathF.Sin(MathF.PI * (i % Steps) / Steps)));
        using (var dye = Brush.Linear(In(-1.1f, 0), In(1.1f, 0), [.. Enumerable.Range(0, Scallops * 2).Select(
            i => (i / 2 % 2 == 0 ? cloth : gold.Mix(cloth, 0.35f)).Mix(scene.Mood.Near, 0.12f + 0.02f * i))]))
            scene.Ink(Polygon.Of([.. canopy]), dye);
        using var hem = Brush.Solid(gold).Line(scene.Height * 0.0025f);
        scene.Canvas.DrawLine(In(-1.14f, 0.017f), In(1.14f, 0.017f), hem);
    }

    /// <summary>The way in for whatever comes next, behind bars.</summary>
    private static void DrawGate(Scene scene, Masonry stone)
    {
        const float Crown = Ledge + 0.026f;
        SKPath Arch(float half, float rise) => Polygon.Of([
            At(scene, -half, Sand), .. Enumerable.Range(0, 13).Select(i => At(
                scene, -half * MathF.Cos(MathF.PI * i / 12),
                Crown + 0.06f - (0.06f + rise) * MathF.Sin(MathF.PI * i / 12))), At(scene, half, Sand)]);
        scene.Ink(Arch(0.92f, 0.014f), stone.Body.Mix(stone.Lit, 0.30f));
        using (var wedge = Brush.Solid(stone.Joint).Line(MathF.Max(1, scene.Height * 0.002f)))
        {
            for (int i = 1; i < 12; i++)
            {
                float angle = MathF.PI * i / 12;
                scene.Canvas.DrawLine(At(scene, -0.74f * MathF.Cos(angle), Crown + 0.06f * (1 - MathF.Sin(angle))), At(
                    scene, -0.92f * MathF.Cos(angle), Crown + 0.06f - 0.074f * MathF.Sin(angle)), wedge);
            }
        }

        using (var dark = Brush.Down(
            scene.Height * Crown, scene.Height * Sand, scene.InkColour, scene.Mood.Near, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.70f)))
            scene.Ink(Arch(0.74f, 0), dark);
        using var opening = Arch(0.74f, 0);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(opening, antialias: true);
        foreach (var (colour, shift) in (ReadOnlySpan<(SKColor, float)>)[(scene.InkColour, 0), (stone.Body.Mix(stone.Lit, 0.3f), -0.0018f)])
        {
            using var iron = Brush.Solid(colour).Line(scene.Height * (shift == 0 ? 0.007f : 0.0022f));
            for (float bar = -0.6f; bar < 0.7f; bar += 0.2f)
                scene.Canvas.DrawLine(At(scene, bar + shift * 8, Crown), At(scene, bar + shift * 8, Sand), iron);
            for (float level = Crown + 0.03f; level < Sand; level += 0.034f)
                scene.Canvas.DrawLine(At(scene, -0.8f, level + shift), At(scene, 0.8f, level + shift), iron);
        }

        scene.Canvas.Restore();
    }

    private static void DrawBanner(Scene scene, float arch)
    {
        var (cloth, gold) = (scene.Mood.Cloth.Mix(scene.Mood.Near, 0.12f), scene.Mood.Lamp.Mix(scene.Mood.Near, 0.3f));
        SKPoint In(float across, float level) => At(scene, arch + across * 0.19f, level);
        var shape = Polygon.Of([In(-1, Top + 0.012f), In(1, Top + 0.012f), In(1, Ledge + 0.062f), In(0, Ledge + 0.088f), In(-1, Ledge + 0.062f)]);
        using (var folds = Brush.Linear(
            In(-1, Top), In(1, Top), cloth.Mix(scene.Mood.Near, 0.25f), cloth.Mix(scene.Mood.Moon, 0.12f),
            cloth.Mix(scene.Mood.Near, 0.35f), cloth, cloth.Mix(scene.Mood.Near, 0.4f)))
            scene.Ink(shape, folds);
        using var thread = Brush.Solid(gold).Line(scene.Height * 0.0025f);
        using (var hem = Polygon.Of(
            [In(-0.78f, Top + 0.016f), In(-0.78f, Ledge + 0.056f), In(0, Ledge + 0.078f), In(0.78f, Ledge + 0.056f), In(0.78f, Top + 0.016f)]))
            scene.Canvas.DrawPath(hem, thread);

        var centre = In(0, (Top + Ledge) / 2 + 0.03f);
        using var sign = Light.Star(centre, Near(arch) * scene.Height * 0.0125f, Near(arch) * scene.Height * 0.005f, 8);
        using var fill = Brush.Solid(gold);
        scene.Canvas.DrawPath(sign, fill);
    }

    /// <summary>Raked sand with the arena's sign in it, darker below the wall and lit by its torches.</summary>
    private static void DrawSand(Scene scene, Random chance)
    {
        var ground = Colours.Of(44, 0.62f, 0.26f);
        var (dark, light) = (ground.Mix(scene.Mood.Near, 0.58f), ground.Mix(scene.Mood.Middle, 0.30f));
        int reach = ReachOf(scene) + 1;
        using var sand = Polygon.Of([.. Enumerable.Range(-reach * 2, reach * 4 + 1).Select(i =>
            At(scene, i / 2f, Sand)), new(scene.Width * 3, scene.Height), new(-scene.Width * 2, scene.Height)]);
        scene.Spread(sand, dark, light.Mix(dark, 0.35f), light, light.Mix(dark, 0.5f), dark);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(sand, antialias: true);
        using (var foot = Band(scene, Sand, Sand + 0.014f))
        using (var shade = Brush.Solid(scene.InkColour.Fade(0.5f)).Blur(scene.Height * 0.006f))
            scene.Canvas.DrawPath(foot, shade);

        scene.Canvas.Translate(scene.Width / 2, scene.Height * 0.835f);
        scene.Canvas.Scale(1, 0.27f);
        Light.Glow(scene.Canvas, default, scene.Height * 0.95f, scene.Mood.Lamp.Fade(0.42f));
        DrawFurrows(scene, chance, light);
        DrawPetals(scene, chance);
        DrawSign(scene);
        for (int i = 0; i < 110; i++)
        {
            // Marks of rakes and feet
            float far = scene.Height * (0.10f + 0.85f * chance.NextSingle()), from = 360 * chance.NextSingle();
            using var mark = Brush.Solid((i % 4 == 0 ? light : scene.InkColour).Fade(0.05f + 0.08f * chance.NextSingle()))
                .Line(scene.Height * (0.006f + 0.010f * chance.NextSingle()));
            scene.Canvas.DrawArc(new SKRect(-far, -far, far, far), from, 4 + 12 * chance.NextSingle(), false, mark);
        }

        scene.Canvas.Restore();
    }

    /// <summary>A rake has been drawn around the sign.</summary>
    private static void DrawFurrows(Scene scene, Random chance, SKColor light)
    {
        for (float far = 0.45f; far < 1.5f; far += 0.034f)
        {
            float reach = far * scene.Height, from = 360 * chance.NextSingle();
            var ring = new SKRect(-reach, -reach, reach, reach);
            using SKPaint
                furrow = Brush.Solid(scene.InkColour.Fade(0.20f)).Line(scene.Height * 0.008f),
                ridge = Brush.Solid(light.Mix(scene.Mood.Lamp, 0.4f).Fade(0.28f)).Line(scene.Height * 0.007f);
            for (float turn = 0; turn < 350; turn += 40 + 70 * chance.NextSingle())
            {
                float length = 30 + 50 * chance.NextSingle();
                scene.Canvas.DrawArc(ring, from + turn, length, false, furrow);
                scene.Canvas.DrawArc(SKRect.Inflate(ring, scene.Height * 0.011f, scene.Height * 0.011f), from + turn, length, false, ridge);
            }
        }
    }

    /// <summary>The crowd has thrown them.</summary>
    private static void DrawPetals(Scene scene, Random chance)
    {
        for (int i = 0; i < 150; i++)
        {
            // Most lie where they were thrown from.
            var place = Light.Around(default, scene.Height * (1.25f - 0.8f * MathF.Pow(chance.NextSingle(), 1.6f)), MathF.Tau * chance.NextSingle());
            float size = scene.Height * (0.0024f + 0.0026f * chance.NextSingle());
            var rose = Colours.Of(8 + 20 * chance.NextSingle(), 0.55f + 0.3f * chance.NextSingle(), 0.36f);
            using var petal = Brush.Solid(rose.Mix(scene.Mood.Near, 0.2f));
            scene.Canvas.DrawOval(place.X, place.Y, size * (1 + chance.NextSingle()), size * 2.6f, petal);
        }
    }

    /// <summary>A star of flat stones between two rings, half covered by sand.</summary>
    private static void DrawSign(Scene scene)
    {
        float reach = scene.Height * 0.40f;
        using var ring = Brush.Solid(scene.InkColour.Fade(0.30f)).Line(scene.Height * 0.026f);
        using var rim = Brush.Solid(scene.Mood.Lamp.Fade(0.45f)).Line(scene.Height * 0.005f);
        scene.Canvas.DrawCircle(0, 0, reach * 0.95f, ring);
        scene.Canvas.DrawCircle(0, 0, reach, rim);
        scene.Canvas.DrawCircle(0, 0, reach * 0.90f, rim);
        for (int i = 0; i < 8; i++)
        {
            float angle = i * MathF.Tau / 8;
            var (tip, waist) = (Light.Around(default, reach * (i % 2 == 0 ? 0.84f : 0.55f), angle), reach * 0.20f);
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                using var half = Polygon.Of([default, Light.Around(default, waist, angle + side * MathF.Tau / 16), tip]);
                using var paint = Brush.Solid((side < 0 ? scene.Mood.Lamp : scene.InkColour).Fade(0.34f));
                scene.Canvas.DrawPath(half, paint);
            }
        }
    }

    /// <summary>A fire that is painted once for all places where it burns.</summary>
    private static SKImage Flame(Scene scene, string glyph, float turn)
    {
        int side = (int)MathF.Ceiling(scene.Height * 0.1f);
        using var surface = SKSurface.Create(new SKImageInfo(side, side));
        using var flame = new Figure(glyph, SKRect.Create(side * 0.08f, side * 0.06f, side * 0.84f, side * 0.88f), turn);
        flame.Draw(surface.Canvas, Tone.Find("fire")!);
        return surface.Snapshot();
    }

    /// <summary>A bowl of fire on the sand, before the wall.</summary>
    private static void DrawBowl(Scene scene, SKImage bowl, float arch)
    {
        var foot = At(scene, arch, Sand + 0.030f);
        float size = Near(arch) * scene.Height * 0.075f;
        Light.Shine(scene.Canvas, foot, size * 5, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.45f).Fade(0.9f), 0.26f);
        Light.Shade(scene.Canvas, foot, size * 0.6f, 0.3f, scene.InkColour.Fade(0.8f));
        Light.Glow(scene.Canvas, foot - new SKPoint(0, size * 0.6f), size * 1.6f, scene.Mood.Lamp.Fade(0.4f));
        scene.Canvas.DrawImage(bowl, SKRect.Create(
            foot.X - size / 2, foot.Y - size * 0.95f, size, size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    /// <summary>Paper lanterns on a line from pole to pole.</summary>
    private static void DrawLanterns(Scene scene, int from, int to)
    {
        const int Count = 9;
        SKPoint On(float share)
        {
            float arch = float.Lerp(from, to, share);
            float drop = Near(arch) * scene.Height * (PoleHeight * 0.85f - 0.12f * share * (1 - share));
            return At(scene, arch, Top) - new SKPoint(0, drop);
        }

        using (var line = Curves.Open([.. Enumerable.Range(0, 9).Select(i => On(i / 8f))]))
        using (var cord = Brush.Solid(scene.InkColour).Line(MathF.Max(1, scene.Height * 0.0016f)))
            scene.Canvas.DrawPath(line, cord);
        for (int i = 1; i < Count; i++)
        {
            float share = (float)i / Count, size = Near(float.Lerp(from, to, share)) * scene.Height * 0.0072f;
            var colour = Colours.Of((i + to + 8) % 3 * 18 + 8, 0.78f, 0.48f);
            var place = On(share) + new SKPoint(0, size);
            Light.Glow(scene.Canvas, place, size * 4.5f, colour.Fade(0.5f));
            using var paper = Brush.Radial(place.X, place.Y, size * 1.2f, SKColor.Parse("FFF6D8"), colour, colour.Mix(scene.Mood.Near, 0.35f));
            scene.Ink(Curves.Oval(place, size * 0.9f, size), paper);
        }
    }

    private static void DrawTorch(Scene scene, SKImage torch, float arch)
    {
        var place = At(scene, arch, Ledge + 0.056f);
        float size = Near(arch) * scene.Height * 0.062f;
        Light.Shine(scene.Canvas, place, size * 3.8f, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.5f).Fade(0.75f));
        Light.Glow(scene.Canvas, place, size * 1.8f, scene.Mood.Lamp.Fade(0.32f));
        Light.Shine(scene.Canvas, At(scene, arch, Sand + 0.02f), size * 4.2f, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.6f).Fade(0.8f), 0.22f);
        scene.Canvas.DrawImage(torch, SKRect.Create(
            place.X - size / 2, place.Y - size * 0.3f, size, size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
