using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// The near edge of the ground before a card's figure, with what grows in the clan's country: grass, or jagged rock. Boats have water.
/// </summary>
internal static class CardGround
{
    private const int Demons = 3;

    /// <param name="level">Where figures stand.</param>
    public static void Draw(SKCanvas canvas, SKSize size, float level, Look card)
    {
        float hue = CardLooks.SkyHue(card.Clan), reach = MathF.Min(size.Width, size.Height * 0.8f) * 0.085f;
        var chance = new Random(Subject.SeedOf(card.Glyph!));
        if (card.Glyph!.EndsWith("boat", StringComparison.Ordinal) || card.Glyph == "longship")
        {
            DrawWater();
            return;
        }

        DrawRow(level - reach * 0.15f, 1.2f, Colours.Of(hue, 0.42f, 0.35f), Colours.Of(hue, 0.24f, 0.30f));
        DrawRow(level + reach * 0.25f, 1, Colours.Of(hue, 0.25f, 0.30f), Colours.Of(hue, 0.12f, 0.2f));

        void DrawWater()
        {
            const int Rows = 5;
            for (int row = 0; row < Rows; row++)
            {
                float
                    y = level - reach * 0.55f + row * row * reach * 0.32f, length = reach * (1.3f + 0.5f * row),
                    rise = reach * (0.13f + 0.05f * row), shift = chance.NextSingle() * length;
                using var builder = new SKPathBuilder();
                builder.MoveTo(-length, size.Height);
                builder.LineTo(-length, y);
                // Each wave is hollow, and its crest leans.
                for (float x = -length + shift; x < size.Width + length; x += length)
                    builder.QuadTo(x - length * 0.35f, y + rise, x, y - rise * 0.5f);
                builder.LineTo(size.Width + length * 2, size.Height);
                using var wave = builder.Detach();
                float depth = (float)row / Rows;
                using (var water = Brush.Down(
                    y - rise, y + reach * 1.6f, Colours.Of(hue, 0.50f - 0.22f * depth, 0.36f), Colours.Of(hue, 0.28f - 0.14f * depth, 0.34f)))
                    canvas.DrawPath(wave, water);
                using var foam = Brush.Solid(SKColors.White.Fade(0.45f - 0.25f * depth)).Line(MathF.Max(1, reach * 0.045f));
                canvas.DrawPath(wave, foam);
            }
        }

        void DrawRow(float y, float height, SKColor top, SKColor bottom)
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(0, size.Height);
            float wave = chance.NextSingle() * 6;
            for (float x = 0, width; x < size.Width; x += width)
            {
                // Less grows before the middle, so that feet are seen.
                float crest = y + MathF.Sin(wave + x / size.Width * 5) * reach * 0.2f;
                float tall = reach * height * (0.2f + 0.75f * chance.NextSingle()) * (0.45f + 1.1f * MathF.Abs(x / size.Width - 0.5f));
                float lean = (chance.NextSingle() - 0.5f) * reach * 0.5f;
                builder.LineTo(x, crest);
                if (card.Clan == Demons)
                {
                    width = reach * (0.3f + 0.9f * chance.NextSingle());
                    builder.LineTo(x + width * 0.4f + lean * 0.3f, crest - tall);
                }
                else
                {
                    width = reach * (0.12f + 0.16f * chance.NextSingle());
                    builder.QuadTo(x + width * 0.5f, crest - tall * 0.5f, x + width * 0.5f + lean, crest - tall);
                }

                builder.LineTo(x + width, crest);
            }

            builder.LineTo(size.Width, size.Height);
            using var row = builder.Detach();
            using var earth = Brush.Down(y - reach, y + reach * 2, top, bottom);
            earth.IsDither = false;
            canvas.DrawPath(row, earth);
        }
    }
}
