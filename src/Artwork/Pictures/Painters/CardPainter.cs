using Artwork.Pictures.Beasts;
using Artwork.Pictures.Figures;
using Artwork.Pictures.People;
using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// The art of a card: its figure, which looks to the right or ahead, in its place and the light that is there. Stars bring a halo, then a shine in
/// the clan's colour, then rays of gold. An evolved card shines and wears chevrons. A plate with name and values cuts off the lower part. The
/// largest art shows more: see <see cref="DrawLarge"/>.
/// </summary>
/// <param name="layers">What is drawn; the rest stays clear.</param>
internal sealed partial class CardPainter(CardLayers layers = CardLayers.All) : Painter
{
    /// <summary>Keeps the art inside the rounded frame.</summary>
    private const float Corner = 8;

    /// <summary>Where the plate of a tall card begins, as a share of its height.</summary>
    private const float Plate = 0.6f;

    // The numbers of stars from which a card gets more splendour.
    private const int Rare = 4;
    private const int Epic = 6;
    private const int Legend = 8;

    private static readonly Tone Gold = Tone.Find("gold")!;
    private static readonly SKColor Night = CardPlace.Night;

    /// <summary>The light around the second, third and fourth form, and the mark above each.</summary>
    private static readonly (Tone Light, string Mark)[] Evolved = [(Tone.Find("ice")!, "rank-1"), (Gold, "rank-2"), (Tone.Find("fire")!, "rank-3")];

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

        if (layers == CardLayers.Creature && !tall)
        {
            DrawAlone(canvas, size, subject);
            return;
        }

        float side = (wide ? size.Height : size.Width) * 0.96f, foot = size.Height * (tall ? Plate : 1);
        var area = SKRect.Create((wide ? size.Width * 0.74f : size.Width / 2) - side / 2, size.Height * 0.05f, side, foot - size.Height * 0.05f);
        var centre = new SKPoint(area.MidX, area.MidY);

        if (layers.HasFlag(CardLayers.Place))
        {
            DrawPlace(canvas, size with { Height = MathF.Min(size.Height, foot * 1.13f) }, card, centre, side);
            DrawRays(canvas, subject, centre, side * 0.8f, card, wide ? 0.5f : 1);
        }

        if (layers.HasFlag(CardLayers.Magic) && card.Stars >= Rare)
            DrawMagic(canvas, centre, side, HaloOf(card).Fade(0.4f));
        if (layers.HasFlag(CardLayers.Creature) || layers == CardLayers.Left)
        {
            DrawCreature(canvas, card, area, size.Height * (tall ? 0.08f : 0.022f), tone, isClose: !tall);
            if (card.Glyph == "longship" && layers != CardLayers.Left)
                CardWaves.Draw(canvas, size, area.Bottom, CardLooks.SkyHue(card.Clan));
        }

        if (layers.HasFlag(CardLayers.Sparks))
            DrawSparks(canvas, subject, centre, side, card.Stars);
        if (layers.HasFlag(CardLayers.Shade))
            DrawShade(canvas, size, tall, wide);
    }

    private static void DrawPlace(SKCanvas canvas, SKSize size, Look card, SKPoint centre, float side)
    {
        float hue = CardLooks.SkyHue(card.Clan);
        var place = CardPlace.Of(card);
        place.Draw(canvas, size, hue, softness: 2);
        Light.Shine(canvas, centre, side, place.LightIn(hue).Ground.Fade(0.65f));
    }

    /// <summary>The most precious cards can be told from others from afar: their clan's colour shines behind them, and the top has rays.</summary>
    private static void DrawRays(SKCanvas canvas, Subject subject, SKPoint centre, float reach, Look card, float strength = 1)
    {
        if (card.Stars < Legend)
            return;
        var clan = CardFacePainter.ToneOf(card.Clan);
        using (var shine = Brush.Radial(
            centre.X, centre.Y, reach * 1.15f, clan.Light.Fade(0.95f * strength), clan.Light.Mix(clan.Base, 0.6f).Fade(0.9f * strength),
            clan.Base.Fade(0.85f * strength), clan.Dark.Fade(0.8f * strength), clan.Dark.Fade(0.3f * strength)))
            canvas.DrawRect(canvas.LocalClipBounds, shine);
        if (card.Stars == Legend)
            return;
        Light.Glow(canvas, centre, reach, Gold.Light.Fade(0.6f * strength));
        Light.Rays(canvas, centre, reach * 1.5f, 11 + subject.Id % 3 * 2, Gold.Light.Fade(0.6f * strength), subject.Id % 7 * 0.1f);
    }

    private static SKColor HaloOf(Look card) => CardFacePainter.ToneOf(card.Clan).Light.Mix(SKColors.White, card.Stars >= Epic ? 0.3f : 0);

    private static void DrawMagic(SKCanvas canvas, SKPoint centre, float side, SKColor colour)
    {
        float radius = side * 0.62f;
        using var halo = Brush.Radial(
            centre.X, centre.Y - side * 0.06f, radius, colour.Fade(0.85f),
            colour.Fade(0.55f), colour.Fade(0.30f), colour.Fade(0.12f), colour.Fade(0));
        canvas.DrawCircle(centre.X, centre.Y - side * 0.06f, radius, halo);
    }

    /// <param name="hidden">How much of the figure may be below the area.</param>
    /// <param name="isClose">See <see cref="PaintedBeast"/>.</param>
    private void DrawCreature(SKCanvas canvas, Look card, SKRect area, float hidden, Tone tone, bool isClose)
    {
        var place = area with { Bottom = area.Bottom + hidden };
        var light = CardPlace.Of(card).LightIn(CardLooks.SkyHue(card.Clan));
        bool isAside = false;
        switch (Depiction.FighterOf(card.Glyph!))
        {
            case ({ } person, _):
                string? held = person.Held ?? card.Second;
                card = card with { Second = person.Pose == null ? held : null };
                isAside = person.Has("left");
                // They make room for what they have with them. Children are small.
                place.Right -= card.Second == null ? 0 : area.Width * 0.1f;
                place.Top += person.Age == 0 ? area.Height * 0.06f : 0;
                var extent = person.Pose == null ? Extent.Bust : person.Has("far") ? Extent.Thighs : Extent.Half;
                Draw(new PaintedPerson(person, place, tone, extent, held, MetalOn(tone), isAside));
                break;
            case (_, { } beast):
                card = card with { Second = beast.Held == null ? card.Second : null };
                isAside = true;
                place.Left += card.Second == null ? 0 : area.Width * 0.1f;
                Draw(new PaintedBeast(beast, place, tone, isFramed: true, isClose: isClose));
                break;
            case var _ when layers != CardLayers.Left:
                using (var figure = new Figure(card.Glyph!, area, card.Turn))
                {
                    figure.DrawAura(canvas, AuraOf(card), ReachOf(card));
                    figure.Draw(canvas, tone, light);
                }

                break;
        }

        if (layers != CardLayers.Left)
            DrawProp(canvas, card, area, tone, isAside);
        // The mark stays on the card when the figure steps out of it.
        if (layers != CardLayers.Creature)
            DrawMark(canvas, card, area, isAside);

        void Draw(LayeredFigure painted)
        {
            using var figure = painted;
            if (layers == CardLayers.Left && !figure.Leave())
                return;
            if (layers == CardLayers.Creature)
                figure.StepOut();
            canvas.Save();
            // Wide figures are low, and rise from behind the plate.
            canvas.Translate(0, -Math.Clamp(figure.Bounds.Top - place.Top, 0, hidden));
            canvas.ClipRect(canvas.LocalClipBounds with { Bottom = place.Bottom });
            figure.DrawAura(canvas, AuraOf(card), ReachOf(card));
            figure.Draw(canvas, light);
            canvas.Restore();
        }
    }

    private static SKColor AuraOf(Look card) => card.Form > 1 ? EvolvedOf(card).Light.Base : Night.Fade(0.55f);

    private static float ReachOf(Look card) => card.Form > 1 ? 0.03f + 0.01f * card.Form : 0.03f;

    /// <param name="isAside">What the figure has with it is on the left.</param>
    private static void DrawProp(SKCanvas canvas, Look card, SKRect area, Tone tone, bool isAside)
    {
        float propSide = area.Width * 0.36f;
        if (card.Second is { } prop)
            DrawInFront(
                canvas, prop, SKRect.Create(isAside ? area.Left : area.Right - propSide, area.Bottom - propSide, propSide, propSide), MetalOn(tone));
    }

    private static void DrawMark(SKCanvas canvas, Look card, SKRect area, bool isAside)
    {
        if (card.Form <= 1)
            return;
        // On the other side, low enough to lie on a sleeve and not on a hand.
        float markSide = area.Width * 0.2f;
        var mark = SKRect.Create(isAside ? area.Right - markSide : area.Left, area.Bottom - markSide * 1.1f, markSide, markSide);
        DrawInFront(canvas, EvolvedOf(card).Mark, mark, EvolvedOf(card).Light);
    }

    private static void DrawInFront(SKCanvas canvas, string glyph, SKRect area, Tone tone)
    {
        using var figure = new Figure(glyph, area);
        figure.DrawAura(canvas, SKColors.Black.Fade(0.7f), 0.07f);
        float hue = CardLooks.SkyHue(0);
        figure.Draw(canvas, tone, new Lighting(
            SKColor.Parse("FFF2D8"), Colours.Of(hue, 0.85f, 0.5f), Colours.Of(hue + 20, 0.6f, 0.3f), Colours.Of(285, 0.50f, 0.16f)));
    }

    private static (Tone Light, string Mark) EvolvedOf(Look card) => Evolved[Math.Min(card.Form - 2, Evolved.Length - 1)];

    /// <summary>Against a golden figure a golden prop wouldn't stand out.</summary>
    private static Tone MetalOn(Tone tone) =>
        tone.Base.Hue is > 15 and < 62 && tone.Base.Red - tone.Base.Blue > 90 ? Tone.Find("silver")! : Gold;

    private static void DrawSparks(SKCanvas canvas, Subject subject, SKPoint centre, float side, int stars)
    {
        var chance = new Random(subject.Id + 7);
        for (int i = 0; i < stars - Rare + 1; i++)
        {
            var place = Light.Around(centre, side * (0.45f + 0.25f * chance.NextSingle()), chance.NextSingle() * MathF.Tau);
            if (place.Y > centre.Y + side * 0.42f)
                continue;
            float radius = side * (0.014f + 0.024f * chance.NextSingle());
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
