using System.Collections.Concurrent;
using Artwork.Pictures.Beasts;
using Artwork.Pictures.Figures;
using Artwork.Pictures.People;
using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// The art of a card: its figure, which looks to the right or ahead, on the ground and under the sky of its clan, in a place that
/// follows from the card's number. Stars bring rays, then a halo, then gold, and at last a blazing sky. An evolved card shines and
/// wears chevrons. The lower part darkens for name and values. The largest art shows more: see <see cref="DrawLarge"/>.
/// </summary>
/// <param name="layers">What is drawn; the rest stays clear.</param>
internal sealed partial class CardPainter(CardLayers layers = CardLayers.All) : Painter
{
    /// <summary>Keeps the art inside the rounded frame.</summary>
    private const float Corner = 8;

    // The stars from which on a card gets more splendour.
    private const int Uncommon = 3;
    private const int Rare = 4;
    private const int Epic = 6;
    private const int Legend = 8;

    private static readonly Tone Gold = Tone.Find("gold")!;
    private static readonly SKColor Night = SKColor.Parse("0B0716");

    /// <summary>The light around the second, third and fourth form, and the mark above each.</summary>
    private static readonly (Tone Light, string Mark)[] Evolved = [(Tone.Find("ice")!, "rank-1"), (Gold, "rank-2"), (Tone.Find("fire")!, "rank-3")];

    /// <summary>To look at outlines takes longer than to paint them.</summary>
    private static readonly ConcurrentDictionary<string, (bool IsBust, bool Floats)> stances = new();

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
        var tone = Tone.Of(card)!;
        bool wide = size.Width > size.Height * 1.5f;
        bool tall = size.Height > size.Width * 1.2f;
        using var outline = new SKRoundRect(new SKRect(0, 0, size.Width, size.Height), MathF.Min(Corner, size.Width / 4));
        if (layers == CardLayers.All)
            canvas.ClipRoundRect(outline, antialias: true);
        if (tall && subject.Look.Size.Width >= Large)
        {
            DrawLarge(canvas, size, subject, card, tone);
            return;
        }

        float side = wide ? size.Height * 0.96f : size.Width * 0.94f;
        // A plate lies over the lower part of tall cards, and figures stand at its edge.
        float foot = size.Height * (wide ? 0.98f : tall ? 0.585f : 0.97f);
        float height = wide || !tall ? side : size.Height * 0.535f;
        var area = SKRect.Create((wide ? size.Width * 0.74f : size.Width / 2) - side / 2, foot - height, side, height);
        var centre = new SKPoint(area.MidX, area.MidY);

        if (layers.HasFlag(CardLayers.Place))
            DrawPlace(canvas, size, subject, card, centre, side);
        if (layers.HasFlag(CardLayers.Magic) && card.Stars >= Rare)
            DrawMagic(canvas, centre, side, card.Stars >= Legend ? Gold.Light : card.Stars >= Epic ? Gold.Base : SKColors.White);
        if (layers.HasFlag(CardLayers.Creature))
            DrawCreature(canvas, size, card, area, tone);
        if (layers.HasFlag(CardLayers.Sparks))
            DrawSparks(canvas, subject, centre, side, card.Stars);
        if (layers.HasFlag(CardLayers.Shade))
            DrawShade(canvas, size, tall, wide);
    }

    private static void DrawPlace(SKCanvas canvas, SKSize size, Subject subject, Look card, SKPoint centre, float side)
    {
        int number = subject.Id > 0 ? subject.Id : subject.Seed;
        float hue = CardLooks.SkyHue(card.Clan) + number % 5 * 4 - 8;
        var scene = new Scene(canvas, size, Mood.Of(hue, 1.15f, 14), number)
        {
            Moon = new SKPoint(centre.X + side * 0.40f, centre.Y - side * 0.50f),
            MoonRadius = side * 0.11f,
        };
        SkyParts.Sky(scene);
        SceneParts.Draw(scene, Places[(uint)(number * 7 + number / 8) % Places.Length]);

        bool isLegend = card.Stars >= Legend;
        var light = isLegend ? Gold.Base : Colours.Of(hue, 0.80f, 0.40f);
        if (card.Stars >= Uncommon)
            Light.Rays(canvas, centre, size.Height * 0.75f, 11 + number % 3 * 3, light.Fade(isLegend ? 0.45f : 0.2f), number % 7 * 0.1f);
        if (card.Stars < Epic)
            Light.Glow(canvas, centre, side * 0.75f, light.Fade(0.45f));
    }

    private static void DrawMagic(SKCanvas canvas, SKPoint centre, float side, SKColor colour)
    {
        float radius = side * 0.62f;
        using var halo = Brush.Radial(
            centre.X, centre.Y - side * 0.06f, radius, colour.Fade(0.85f),
            colour.Fade(0.55f), colour.Fade(0.30f), colour.Fade(0.12f), colour.Fade(0));
        canvas.DrawCircle(centre.X, centre.Y - side * 0.06f, radius, halo);
    }

    private static void DrawCreature(SKCanvas canvas, SKSize size, Look card, SKRect area, Tone tone)
    {
        var (person, beast) = Depiction.FighterOf(card.Glyph!);
        if (person is not null)
        {
            card = card with { Second = person.Held ?? card.Second };
            string? held = card.Second;
            if (person.Pose is not null)
                card = card with { Second = null };
            var extent = person.Pose is null ? Extent.Bust : person.Has("far") ? Extent.Thighs : Extent.Half;
            // They make room for what they have with them. Children are small.
            var place = new SKRect(area.Left, area.Top + (person.Age == 0 ? area.Height * 0.06f : 0),
                area.Right - (card.Second is null ? 0 : area.Width * 0.1f), area.Bottom + size.Height * 0.022f);
            DrawBust(canvas, size, card, area, tone, new PaintedPerson(person, place, tone, extent, held, MetalOn(tone), person.Has("left")),
                isAside: person.Has("left"));
            return;
        }

        if (beast is not null)
        {
            card = card with { Second = beast.Held is null ? card.Second : null };
            var place = new SKRect(
                area.Left + (card.Second is null ? 0 : area.Width * 0.1f), area.Top, area.Right, area.Bottom + size.Height * 0.022f);
            DrawBust(canvas, size, card, area, tone, new PaintedBeast(beast, place, tone), isAside: true);
            return;
        }

        using var figure = new Figure(card.Glyph!, area, card.Turn);
        // Heads and shoulders go on below the ground's edge, and what neither stands nor rests floats above it.
        var (isBust, floats) = stances.GetOrAdd(card.Glyph!, _ => (figure.IsBust, !figure.IsBust && !figure.HasLegs && !figure.CanRest));
        float sink = area.Bottom - figure.Bounds.Bottom + size.Height * (isBust ? 0.022f : floats ? -0.02f : 0);
        if (floats)
            CardGround.Draw(canvas, size, area.Bottom, card);
        canvas.Save();
        canvas.Translate(0, sink);
        figure.DrawAura(canvas, AuraOf(card), ReachOf(card));
        figure.Draw(canvas, tone, LightOf(card));
        canvas.Restore();
        if (!floats)
            CardGround.Draw(canvas, size, area.Bottom, card);
        DrawThings(canvas, card, area, tone, isAside: false);
    }

    private static void DrawBust(SKCanvas canvas, SKSize size, Look card, SKRect area, Tone tone, LayeredFigure bust, bool isAside)
    {
        using (bust)
        {
            bust.DrawAura(canvas, AuraOf(card), ReachOf(card));
            bust.Draw(canvas, LightOf(card));
        }

        CardGround.Draw(canvas, size, area.Bottom, card);
        DrawThings(canvas, card, area, tone, isAside);
    }

    private static SKColor AuraOf(Look card) => card.Form > 1 ? EvolvedOf(card).Light.Base : Night.Fade(0.55f);

    private static float ReachOf(Look card) => card.Form > 1 ? 0.03f + 0.01f * card.Form : 0.03f;

    /// <param name="isAside">What the figure has with it is on the left.</param>
    private static void DrawThings(SKCanvas canvas, Look card, SKRect area, Tone tone, bool isAside)
    {
        float propSide = area.Width * 0.36f;
        if (card.Second is { } prop)
            DrawInFront(
                canvas, prop, SKRect.Create(isAside ? area.Left : area.Right - propSide, area.Bottom - propSide, propSide, propSide), MetalOn(tone));
        if (card.Form <= 1)
            return;
        // On the other side, low enough to lie on a sleeve and not on a hand.
        float markSide = area.Width * 0.2f;
        var mark = SKRect.Create(isAside ? area.Right - markSide : area.Left, area.Bottom - markSide * 1.1f, markSide, markSide);
        DrawInFront(canvas, EvolvedOf(card).Mark, mark, EvolvedOf(card).Light);
    }

    private static Lighting LightOf(Look card)
    {
        float hue = CardLooks.SkyHue(card.Clan);
        return new(SKColor.Parse("FFF2D8"), Colours.Of(hue, 0.85f, 0.5f), Colours.Of(hue + 20, 0.6f, 0.3f), Colours.Of(285, 0.50f, 0.16f));
    }

    private static void DrawInFront(SKCanvas canvas, string glyph, SKRect area, Tone tone)
    {
        using var figure = new Figure(glyph, area);
        figure.DrawAura(canvas, SKColors.Black.Fade(0.7f), 0.07f);
        figure.Draw(canvas, tone, LightOf(new Look()));
    }

    private static (Tone Light, string Mark) EvolvedOf(Look card) => Evolved[Math.Min(card.Form - 2, Evolved.Length - 1)];

    /// <summary>Before a golden figure a golden prop wouldn't stand out.</summary>
    private static Tone MetalOn(Tone tone) =>
        tone.Base.Hue is > 15 and < 62 && tone.Base.Red - tone.Base.Blue > 90 ? Tone.Find("silver")! : Gold;

    private static void DrawSparks(SKCanvas canvas, Subject subject, SKPoint centre, float side, int stars)
    {
        var chance = new Random(subject.Id + 7);
        for (int i = 0; i < stars * 2 - 4; i++)
        {
            var place = Light.Around(centre, side * (0.45f + 0.25f * chance.NextSingle()), chance.NextSingle() * MathF.Tau);
            if (place.Y > centre.Y + side * 0.42f)
                continue;
            float radius = side * (0.018f + 0.035f * chance.NextSingle());
            Light.Glow(canvas, place, radius * 1.2f, SKColors.White.Fade(0.4f));
            Light.Glint(canvas, place, radius, SKColors.White.Fade(0.9f));
        }
    }

    private static void DrawShade(SKCanvas canvas, SKSize size, bool tall, bool wide)
    {
        using (var top = Brush.Down(0, size.Height * 0.16f, Night.Fade(0.42f), Night.Fade(0)))
            canvas.DrawRect(0, 0, size.Width, size.Height * 0.16f, top);
        if (wide)
        {
            using var side = Brush.Linear(new(0, 0), new(size.Width * 0.55f, 0), Night.Fade(0.85f), Night.Fade(0.5f), Night.Fade(0));
            canvas.DrawRect(0, 0, size.Width * 0.55f, size.Height, side);
            return;
        }

        float edge = size.Height * (tall ? 0.66f : 0.74f);
        using var foot = Brush.Down(edge, size.Height * (tall ? 0.90f : 1), Night.Fade(0), Night.Fade(0.62f), Night.Fade(tall ? 0.92f : 0.7f));
        canvas.DrawRect(0, edge, size.Width, size.Height - edge, foot);
    }
}
