using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// The art of a card: its creature in its own light, before a place that follows from the card's number. More stars
/// bring a magic circle, sparks and a crown of rays. The lower part darkens for name and values.
/// </summary>
/// <param name="layers">What is drawn; the rest stays clear.</param>
internal sealed class CardPainter(CardLayers layers = CardLayers.All) : Painter
{
    /// <summary>Keeps the art inside the rounded frame.</summary>
    private const float Corner = 8;

    private static readonly string[][] Places =
    [
        ["stars", "farhills", "hills"],
        ["stars", "moon", "mountains", "pines"],
        ["stars", "aurora", "mountains"],
        ["stars", "farhills", "crystals"],
        ["mountains", "forest", "fireflies"],
        ["clouds", "mountains", "embers"],
        ["stars", "moon", "farhills", "lake"],
        ["stars", "clouds", "city", "hills"],
    ];

    protected override SKSizeI UsualSize => new(195, 293);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var card = CardLooks.Complete(subject.CardLook ?? subject.Look, subject);
        var hue = card.Hue!.Value;
        var wide = size.Width > size.Height * 1.5f;
        var tall = size.Height > size.Width * 1.2f;
        var side = wide ? size.Height * 0.80f : size.Width * (tall ? 0.70f : 0.72f);
        var centre = new SKPoint(wide ? size.Width * 0.74f : size.Width / 2, size.Height * (wide ? 0.5f : tall ? 0.41f : 0.46f));

        using var outline = new SKRoundRect(new SKRect(0, 0, size.Width, size.Height), MathF.Min(Corner, size.Width / 4));
        if (layers == CardLayers.All) canvas.ClipRoundRect(outline, antialias: true);
        if (layers.HasFlag(CardLayers.Place)) DrawPlace(canvas, size, subject, centre, side, hue);
        if (layers.HasFlag(CardLayers.Magic)) DrawMagic(canvas, centre, side, hue, card.Stars);
        if (layers.HasFlag(CardLayers.Creature)) DrawCreature(canvas, subject, card, centre, side, hue);
        if (layers.HasFlag(CardLayers.Sparks)) DrawSparks(canvas, size, subject, centre, side, card.Stars);
        if (layers.HasFlag(CardLayers.Shade)) DrawShade(canvas, size, tall, wide);
    }

    private static void DrawPlace(SKCanvas canvas, SKSize size, Subject subject, SKPoint centre, float side, float hue)
    {
        var number = subject.Id > 0 ? subject.Id : subject.Seed;
        var scene = new Scene(canvas, size, Mood.Of(hue, 1.25f, 22), number)
        {
            Moon = new SKPoint(centre.X + side * 0.46f, centre.Y - side * 0.44f),
            MoonRadius = side * 0.13f,
        };
        SkyParts.Sky(scene);
        SceneParts.Draw(scene, Places[(uint)(number * 7 + number / 8) % Places.Length]);

        var light = Colours.Of(hue, 0.80f, 0.50f);
        Light.Rays(canvas, centre, size.Height * 0.75f, 11 + number % 3 * 3, light.Fade(0.22f), number % 7 * 0.1f);
        Light.Glow(canvas, centre, side * 1.05f, light.Fade(0.55f));
    }

    private static void DrawMagic(SKCanvas canvas, SKPoint centre, float side, float hue, int stars)
    {
        if (stars < 4) return;

        var colour = Colours.Of(hue + 20, 0.93f, 0.25f);
        var radius = side * 0.60f;
        using var line = Brush.Solid(colour.Fade(0.55f)).Line(MathF.Max(0.8f, side * 0.007f));
        canvas.DrawCircle(centre, radius, line);
        canvas.DrawCircle(centre, radius * 0.90f, line);
        using var rune = Brush.Solid(colour.Fade(0.65f));
        for (var i = 0; i < 24; i++)
        {
            var place = Light.Around(centre, radius * 0.95f, i * MathF.Tau / 24);
            canvas.DrawCircle(place, side * (i % 3 == 0 ? 0.013f : 0.006f), rune);
        }
        if (stars < 5) return;

        for (var turn = 0; turn < 2; turn++)
        {
            using var builder = new SKPathBuilder();
            builder.AddPoly([.. Enumerable.Range(0, 3).Select(i => Light.Around(centre, radius * 0.90f, (i * 2 + turn) * MathF.PI / 3))], true);
            using var triangle = builder.Detach();
            canvas.DrawPath(triangle, line);
        }
    }

    private static void DrawCreature(SKCanvas canvas, Subject subject, Look card, SKPoint centre, float side, float hue)
    {
        var area = SKRect.Create(centre.X - side / 2, centre.Y - side / 2, side, side);
        if (card.Second is { } second)
        {
            using var behind = Glyphs.Fit(second, SKRect.Inflate(area, side * 0.15f, side * 0.15f));
            using var body = Brush.Down(area.Top, area.Bottom, Colours.Of(hue, 0.62f, 0.35f).Fade(0.75f), Colours.Of(hue, 0.32f, 0.35f).Fade(0.75f));
            using var rim = Brush.Down(area.Top, area.Bottom, Colours.Of(hue, 0.88f, 0.3f).Fade(0.7f), Colours.Of(hue, 0.6f, 0.3f).Fade(0.3f)).Line(MathF.Max(0.8f, side * 0.008f));
            canvas.DrawPath(behind, body);
            canvas.DrawPath(behind, rim);
        }

        using var shape = Glyphs.Fit(card.Glyph!, area, card.Turn);
        Relief.Glow(canvas, shape, Colours.Of(hue, 0.94f, 0.35f), side * 0.055f);
        using (var contour = Brush.Solid(Colours.Of(hue, 0.20f, 0.3f).Fade(0.75f)).Line(MathF.Max(1.5f, side * 0.022f))) canvas.DrawPath(shape, contour);
        using (var light = Brush.Down(area.Top + side * 0.05f, area.Bottom - side * 0.05f,
            SKColors.White, Colours.Of(hue, 0.86f, 0.50f), Colours.Of(hue - 8, 0.64f, 0.75f), Colours.Of(hue - 18, 0.42f, 0.65f)))
            canvas.DrawPath(shape, light);
        Facets.Draw(canvas, shape, 6 + card.Stars, subject.Id, 0.42f, Heraldry.Has(card.Glyph!));
        using var edge = Brush.Down(area.Top, area.Bottom, SKColors.White.Fade(0.9f), SKColors.White.Fade(0.25f)).Line(MathF.Max(0.8f, side * 0.007f));
        canvas.DrawPath(shape, edge);
    }

    private static void DrawSparks(SKCanvas canvas, SKSize size, Subject subject, SKPoint centre, float side, int stars)
    {
        var chance = new Random(subject.Id + 7);
        for (var i = 0; i < stars * 3 - 4; i++)
        {
            var place = Light.Around(centre, side * (0.38f + 0.38f * chance.NextSingle()), chance.NextSingle() * MathF.Tau);
            if (place.Y > size.Height * 0.75f) continue;
            var radius = side * (0.018f + 0.035f * chance.NextSingle());
            Light.Glow(canvas, place, radius * 1.2f, SKColors.White.Fade(0.4f));
            Light.Glint(canvas, place, radius, SKColors.White.Fade(0.9f));
        }
    }

    private static void DrawShade(SKCanvas canvas, SKSize size, bool tall, bool wide)
    {
        var night = SKColor.Parse("0B0716");
        using (var top = Brush.Down(0, size.Height * 0.16f, night.Fade(0.42f), night.Fade(0))) canvas.DrawRect(0, 0, size.Width, size.Height * 0.16f, top);
        using var foot = wide
            ? Brush.Linear(new(0, 0), new(size.Width * 0.55f, 0), night.Fade(0.85f), night.Fade(0.5f), night.Fade(0))
            : Brush.Down(size.Height * (tall ? 0.66f : 0.74f), size.Height * (tall ? 0.90f : 1), night.Fade(0), night.Fade(0.62f), night.Fade(tall ? 0.92f : 0.7f));
        canvas.DrawRect(0, 0, size.Width, size.Height, foot);
    }
}
