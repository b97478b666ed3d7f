using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A building for a map or a landscape, of the same stones and tiles as all places.</summary>
internal sealed partial class BuildingFigure
{
    // Of a square of 200 x 200.
    private const float Side = 200, Middle = 100, Foot = 190, Course = 8;

    /// <summary>The height of the land that it would stand in, on which the lines depend.</summary>
    private const float Land = 640;

    private static readonly SKColor
        Night = SKColor.Parse("35204A"), Sun = SKColor.Parse("FFF6E0"), Lamp = SKColor.Parse("FFC94F"),
        Grey = SKColor.Parse("B4ABB0"), Ink = SKColor.Parse("20132C"), Ember = SKColor.Parse("5A2230");

    private static readonly Dictionary<string, Plan> Plans = new()
    {
        ["medieval-gate"] = new(DrawCastle, Gate: 18, Reach: 89),
        ["white-tower"] = new(DrawKeep, Gate: 10, Reach: 82),
        ["locked-fortress"] = new(DrawFortress, Gate: 19, Reach: 90),
        ["hill-fort"] = new(DrawHillFort),
        ["castle-ruins"] = new(DrawRuin, Gate: 10, Reach: 78),
        ["guarded-tower"] = new(DrawHighTower, Gate: 8, Reach: 60),
        ["stone-tower"] = new(DrawWatchtower, Gate: 10, Reach: 48),
        ["watchtower"] = new(DrawTurret, Gate: 7, Reach: 30),
        ["defensive-wall"] = new(DrawWall),
        ["snow-fort"] = new(DrawSnowFort),
        ["village"] = new(DrawVillage, Reach: 62, Rise: 48),
        ["medieval-village-01"] = new(DrawTown, Reach: 62, Rise: 44),
        ["barracks"] = new(DrawBarracks),
        ["windmill"] = new(DrawMill, Gate: 7, Reach: 32),
        ["lighthouse"] = new(DrawLighthouse),
        ["stone-bridge"] = new(DrawBridge),
        ["dungeon-gate"] = new(DrawArch),
        ["greek-temple"] = new(DrawTemple),
        ["ancient-ruins"] = new(DrawFallenTemple),
        ["broken-column"] = new(DrawBrokenColumn),
        ["fallen-column"] = new(DrawFallenColumn),
        ["column-rubble"] = new(DrawRubble),
        // Lit down to the ground
        ["camping-tent"] = new(DrawCampingTent, Gate: 100),
        ["barracks-tent"] = new(DrawArmyTent, Gate: 100),
        ["hut"] = new(DrawHut, Gate: 100),
        ["treehouse"] = new(DrawTreeHouse, Gate: 100),
        ["medieval-pavilion"] = new(DrawPavilion, Gate: 100),
        ["barrel-house"] = new(DrawBarrelHouse, Gate: 100),
        ["desert-camp"] = new(DrawDesertTent, Gate: 100),
    };

    private readonly Plan plan;
    private readonly SKRect area;
    private readonly Tone own;

    private BuildingFigure(Plan plan, SKRect area, Tone own)
    {
        this.plan = plan;
        this.own = own;
        float side = MathF.Max(1, MathF.Min(area.Width, area.Height));
        this.area = SKRect.Create(area.MidX - side / 2, area.Bottom - side, side, side);
        Bounds = SKRect.Create(this.area.Left + side * 0.06f, this.area.Top + side * 0.04f, side * 0.88f, side * Foot / Side - side * 0.04f);
    }

    public SKRect Bounds { get; }

    public static bool Has(string glyph) => Plans.ContainsKey(glyph);

    /// <summary>What an outline shows, if we build it.</summary>
    public static BuildingFigure? Find(string glyph, SKRect area, Tone own) =>
        Plans.TryGetValue(glyph, out var plan) ? new BuildingFigure(plan, area, own) : null;

    /// <summary>For those of which a picture has many.</summary>
    public static SKImage Picture(string glyph, float side, Tone own, SKCanvas canvas, SKColor? night = null)
    {
        int pixels = (int)MathF.Ceiling(side * Brushwork.ZoomOf(canvas));
        using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels));
        Find(glyph, SKRect.Create(pixels, pixels), own)!.Draw(surface.Canvas, night);
        return surface.Snapshot();
    }

    /// <param name="night">Its colour, if the building stands in one, on ground that somebody else paints.</param>
    public void Draw(SKCanvas canvas, SKColor? night = null)
    {
        int pixels = (int)MathF.Ceiling(area.Width * Brushwork.ZoomOf(canvas));
        using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels));
        surface.Canvas.Scale(pixels / Side);
        surface.Canvas.ClipRect(new SKRect(0, 0, Side, Foot + 1));
        Build(surface.Canvas, night);
        if (night is { } dark)
            DimFoot(surface.Canvas, dark);
        using var building = surface.Snapshot();
        using var silhouette = Silhouette(building);
        // Laid around it, it gives the line of ink that all figures have. Spreading it by a filter takes twenty times as long.
        const int Ways = 8;
        float line = area.Width * (night == null ? 0.011f : 0.005f);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);
        canvas.Save();
        // On the ground it has no line below.
        if (night != null)
            canvas.ClipRect(new SKRect(area.Left - line, area.Top - line, area.Right + line, Bounds.Bottom));
        for (int i = 0; i < Ways; i++)
        {
            var away = Light.Around(SKPoint.Empty, line, MathF.Tau * i / Ways);
            canvas.DrawImage(silhouette, SKRect.Create(area.Left + away.X, area.Top + away.Y, area.Width, area.Height), smooth);
        }

        canvas.Restore();

        canvas.DrawImage(building, area, smooth);
    }

    /// <summary>Little moonlight comes near the ground.</summary>
    private void DimFoot(SKCanvas canvas, SKColor night)
    {
        canvas.ClipRect(new SKRect(Middle - plan.Gate, 0, Middle + plan.Gate, Side), SKClipOperation.Difference);
        var dark = night.Mix(Ink, 0.6f);
        using var dusk = Brush.Down(Foot - 50, Foot, dark.Fade(0), dark.Fade(0.2f), dark.Fade(0.66f)).Mode(SKBlendMode.SrcATop);
        canvas.DrawPaint(dusk);
    }

    private static SKImage Silhouette(SKImage building)
    {
        using var surface = SKSurface.Create(new SKImageInfo(building.Width, building.Height));
        // What is mere light has none.
        using var solid = SKColorFilter.CreateColorMatrix(
            [0, 0, 0, 0, Ink.Red / 255f, 0, 0, 0, 0, Ink.Green / 255f, 0, 0, 0, 0, Ink.Blue / 255f, 0, 0, 0, 4, -2.4f]);
        using var paint = new SKPaint { ColorFilter = solid };
        surface.Canvas.DrawImage(building, 0, 0, SKSamplingOptions.Default, paint);
        return surface.Snapshot();
    }

    private void Build(SKCanvas canvas, SKColor? night)
    {
        SKColor wall = In(Grey.Mix(own.Base, 0.22f), 0.40f), shade = In(Night, 0.35f), sun = In(Sun, 0.45f);
        var mood = new Mood(shade, shade, wall, wall, shade, sun, Lamp, In(own.Base, 0.35f));
        var scene = new Scene(canvas, new SKSize(Side, Land), mood, 7) { Moon = new SKPoint(night == null ? -Land : Land, 0) };
        var stone = new Masonry(scene, new Random(5), wall.Mix(shade, 0.62f), wall.Mix(shade, 0.18f), wall.Mix(sun, 0.45f));
        plan.Build(stone with
        {
            Roof = stone with
            {
                Shade = In(own.Dark.Mix(Night, 0.35f), 0.4f),
                Body = In(own.Base.Mix(own.Dark, 0.45f), 0.4f),
                Lit = In(own.Base.Mix(own.Light, 0.3f), 0.4f),
            }
        });
        SKColor In(SKColor day, float share) => night is { } dusk ? day.Mix(dusk, share) : day;
    }

    /// <summary>A colour as it is in the light of day or of the moon.</summary>
    private static SKColor Lit(Scene scene, string colour)
    {
        var (own, light) = (SKColor.Parse(colour), scene.Mood.Moon);
        return new((byte)(own.Red * light.Red / 255), (byte)(own.Green * light.Green / 255), (byte)(own.Blue * light.Blue / 255));
    }
}
