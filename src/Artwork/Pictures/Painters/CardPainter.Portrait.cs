using Artwork.Pictures.Beasts;
using Artwork.Pictures.Figures;
using Artwork.Pictures.People;
using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

internal partial class CardPainter
{
    /// <summary>The width from which art is looked at without a plate over its lower part.</summary>
    private const int Large = 480;

    // Shares of the height: where figures end above, and where those whom the frame doesn't cut off stand.
    private const float Top = 0.11f, Ground = 0.90f;

    /// <summary>The figure fills the picture, in a place of its own and in the light that is there.</summary>
    private void DrawLarge(SKCanvas canvas, SKSize size, Subject subject, Look card, Tone tone)
    {
        float below = layers == CardLayers.Creature ? CardArt.Overhang : 0;
        size.Height /= 1 + below;
        size.Width -= 2 * below * size.Height;
        canvas.Translate(below * size.Height, 0);
        float hue = CardLooks.SkyHue(card.Clan), side = size.Width * 0.94f;
        var head = new SKPoint(size.Width / 2, size.Height * 0.4f);
        var place = CardPlace.Of(card);
        var light = place.LightIn(hue);
        if (layers.HasFlag(CardLayers.Place))
        {
            place.Draw(canvas, size, hue, softness: 3);
            DrawRays(canvas, subject, head, size.Height * 0.5f, card, strength: 0.6f);
        }

        if (layers.HasFlag(CardLayers.Magic) && card.Stars >= Rare)
            DrawMagic(canvas, head, side, HaloOf(card).Fade(0.45f));
        if (layers.HasFlag(CardLayers.Creature))
            DrawLargeCreature(canvas, size, below, card, tone, light);
        if (layers.HasFlag(CardLayers.Sparks))
            DrawSparks(canvas, subject, head, side, card.Stars);
        if (!layers.HasFlag(CardLayers.Shade))
            return;
        using var foot = Brush.Down(size.Height * 0.78f, size.Height, Night.Fade(0), Night.Fade(0.5f));
        canvas.DrawRect(0, size.Height * 0.78f, size.Width, size.Height * 0.22f, foot);
    }

    /// <param name="below">How far the picture goes on below the card, as a share of its height.</param>
    private static void DrawLargeCreature(SKCanvas canvas, SKSize size, float below, Look card, Tone tone, Lighting light)
    {
        var area = new SKRect(size.Width * 0.04f, size.Height * Top, size.Width * 0.96f, size.Height * (1 + below));
        var standing = area with { Bottom = size.Height * Ground };
        bool isAside = true;
        switch (Depiction.FighterOf(card.Glyph!))
        {
            case ({ } person, _):
                bool rides = Thing.CoatOf(person.Pose?.Thing) != null;
                isAside = person.Has("left");
                using (var painted = new PaintedPerson(
                    person, rides ? standing : area, tone, Extent.Filling, person.Held ?? card.Second, MetalOn(tone), isAside))
                    Draw(painted, rides ? "ground" : null);
                card = card with { Second = null };
                break;
            case (_, { } beast):
                DrawBeast(beast);
                card = card with { Second = beast.Held == null ? card.Second : null };
                break;
            default:
                using (var figure = new Figure(card.Glyph!, area with { Top = size.Height * 0.2f, Bottom = size.Height * 0.8f }, card.Turn))
                {
                    figure.DrawAura(canvas, AuraOf(card), ReachOf(card));
                    figure.Draw(canvas, tone, light);
                }

                break;
        }

        var corners = area with { Bottom = size.Height * 0.97f };
        DrawProp(canvas, card, corners, tone, isAside);
        DrawMark(canvas, card, corners, isAside);

        void DrawBeast(Beast beast)
        {
            using var bust = new PaintedBeast(beast, area, tone, isDeep: true, isFramed: true);
            if (bust.IsCut && beast.Ground == "earth" && bust.Bounds.Height > size.Height * 0.5f)
            {
                Draw(bust);
                return;
            }

            // Low beasts are in the middle, and those without feet are in the air.
            bool floats = beast.Ground == "mist" || CardPlace.Of(card).IsUnderWater;
            using var whole = new PaintedBeast(beast, standing, tone, isDeep: floats || beast.Ground == "ground", isFramed: !floats);
            canvas.Save();
            canvas.Translate(0, MathF.Min(0, size.Height * (floats ? 0.5f : 0.58f) - whole.Bounds.MidY));
            string ground = whole.IsCut || beast.Ground == "water" ? beast.Ground : "ground";
            Draw(whole, floats || whole.HasGround ? null : ground, whole.IsCut ? 0 : size.Width * 0.05f);
            canvas.Restore();
        }

        void Draw(LayeredFigure figure, string? ground = null, float depth = 0)
        {
            if (ground == null)
            {
                Paint();
                return;
            }

            var (left, right) = figure.Across(figure.Bounds.Bottom - size.Width * 0.03f);
            bool isWet = ground == "water";
            var place = CardPlace.Of(card);
            string kind = isWet && place.IsWater ? "sea" : ground == "ground" && place.IsIndoors ? "floor" : ground;
            Footing.Of(kind, left, right, figure.Bounds.Bottom, size.Width, Subject.SeedOf(card.Glyph!)).Draw(canvas, () =>
            {
                canvas.Translate(0, isWet ? depth : 0);
                Paint();
            });

            void Paint()
            {
                figure.DrawAura(canvas, AuraOf(card), ReachOf(card));
                figure.Draw(canvas, light);
            }
        }
    }
}
