using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// What lies over a card's art: a frame of metal with an inlay in the clan's colour. The metal follows from the stars: iron,
/// silver, gold with ornaments from seven on, and for nine a shine. With a plate there are also the ground of the name under
/// the clan's seal, that of stars and values, and in the upper corners those of level and cost.
/// </summary>
internal sealed class CardFacePainter(bool hasPlate) : Painter
{
    public const float SealRadius = 10;

    public static readonly Tone Gold = new(
        SKColor.Parse("FFF0B0"), SKColor.Parse("F0B93E"), SKColor.Parse("B06C14"), SKColor.Parse("3A1E04"), SKColors.White);

    /// <summary>All measures are parts of the width of a card in a list.</summary>
    private const float UsualWidth = 126;

    private const float Room = 6;
    private const float Radius = 9;
    private const float Metal = 2.3f;
    private const float Inlay = 5.6f;
    private const float Inner = 6.4f;

    private const float PlateTop = 111;
    private const float PlateBottom = 146;

    // The numbers of stars from which a frame is of silver, is of gold, and shines.
    private const int Uncommon = 4;
    private const int Rare = 7;
    private const int Greatest = 9;

    private static readonly Tone Iron = new(
        SKColor.Parse("9BA1B0"), SKColor.Parse("626978"), SKColor.Parse("363B48"), SKColor.Parse("171922"), SKColors.White);
    private static readonly Tone Silver = new(
        SKColor.Parse("FFFFFF"), SKColor.Parse("C3CDE2"), SKColor.Parse("7A87A8"), SKColor.Parse("1E2233"), SKColors.White);
    private static readonly string[] Signs = ["Shield", "Castle", "Leaf", "Fire"];

    private static readonly Tone[] Clans =
    [
        new(SKColor.Parse("B79AF0"), SKColor.Parse("7B55C8"), SKColor.Parse("4A2F8A"), SKColor.Parse("1E1140"), SKColors.White),
        new(SKColor.Parse("7FC0FF"), SKColor.Parse("2F78D2"), SKColor.Parse("1C4C97"), SKColor.Parse("0A1E42"), SKColors.White),
        new(SKColor.Parse("A5E070"), SKColor.Parse("459A34"), SKColor.Parse("27692A"), SKColor.Parse("0C2A14"), SKColors.White),
        new(SKColor.Parse("FF8F7C"), SKColor.Parse("CB3438"), SKColor.Parse("8C1D2A"), SKColor.Parse("3A0812"), SKColors.White),
    ];

    protected override SKSizeI UsualSize => hasPlate ? new(126 + 12, 189 + 12) : new(96 + 12, 96 + 12);

    public override Borders BordersOf(Look look) => hasPlate ? default : Borders.All(26);

    public override Borders PaddingOf(Look look) => Borders.All((int)Room);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        int stars = subject.Look.Stars;
        var metal = stars >= Rare ? Gold : stars >= Uncommon ? Silver : Iron;
        var clan = ToneOf(subject.Look.Clan);
        float u = hasPlate ? (size.Width - 2 * Room) / UsualWidth : 1;
        canvas.Translate(Room, Room);
        canvas.Scale(u, u);
        var area = new SKRect(0, 0, (size.Width - 2 * Room) / u, (size.Height - 2 * Room) / u);

        DrawSurroundings(canvas, area, stars);
        if (hasPlate)
            DrawPlate(canvas, area, clan, metal, subject.Look.Clan);
        DrawFrame(canvas, area, clan, metal, stars >= Greatest);
        if (hasPlate)
        {
            DrawCorner(canvas, area, clan, metal, isLeft: true);
            DrawCorner(canvas, area, clan, metal, isLeft: false);
            DrawSeal(canvas, new(area.MidX, PlateTop - 5), metal, subject.Look.Clan);
        }

        if (stars >= Rare)
            DrawOrnaments(canvas, area, clan, metal);
        if (stars >= Greatest)
            DrawShine(canvas, area);
    }

    /// <summary>The colour of a clan's cards.</summary>
    public static Tone ToneOf(int clan) => Clans[Math.Clamp(clan, 0, Clans.Length - 1)];

    public static void DrawSeal(SKCanvas canvas, SKPoint centre, Tone metal, int number)
    {
        number = Math.Clamp(number, 0, 3);
        using (var edge = Brush.Solid(metal.Edge))
            canvas.DrawCircle(centre, SealRadius, edge);
        using (var rim = Brush.Linear(new(centre.X - 9, centre.Y - 9), new(centre.X + 9, centre.Y + 9), metal.Light, metal.Base, metal.Dark))
            canvas.DrawCircle(centre, 9.2f, rim);
        using (var face = Brush.Down(centre.Y - 8, centre.Y + 8, Clans[number].Base, Clans[number].Dark))
            canvas.DrawCircle(centre, 7.4f, face);
        using var sign = Glyphs.Fit(Signs[number], SKRect.Create(centre.X - 4.6f, centre.Y - 4.6f, 9.2f, 9.2f));
        using var white = Brush.Solid(SKColors.White);
        canvas.DrawPath(sign, white);
    }

    /// <summary>A shadow on what it lies on, dark and tight where they touch, or the light of the rarest cards.</summary>
    private static void DrawSurroundings(SKCanvas canvas, SKRect area, int stars)
    {
        canvas.Save();
        using var hole = new SKRoundRect(SKRect.Inflate(area, -1, -1), Radius);
        canvas.ClipRoundRect(hole, SKClipOperation.Difference, antialias: true);
        using var shape = new SKRoundRect(area, Radius);
        if (stars >= Greatest)
        {
            using var light = Brush.Solid(SKColor.Parse("FFD968")).Blur(2.6f);
            canvas.DrawRoundRect(shape, light);
            canvas.DrawRoundRect(shape, light);
        }
        else
        {
            canvas.Translate(0.6f, 2);
            using var shadow = Brush.Solid(SKColors.Black.Fade(0.85f)).Blur(1.8f);
            canvas.DrawRoundRect(shape, shadow);
            using var contact = Brush.Solid(SKColors.Black.Fade(0.85f)).Blur(0.7f);
            canvas.DrawRoundRect(shape, contact);
        }

        canvas.Restore();
    }

    private static void DrawPlate(SKCanvas canvas, SKRect area, Tone clan, Tone metal, int number)
    {
        canvas.Save();
        using var inside = new SKRoundRect(SKRect.Inflate(area, -3, -3), Radius - 3);
        canvas.ClipRoundRect(inside, antialias: true);

        // The art's last pixels darken, as if the plate stood out from it.
        using (var shade = Brush.Down(PlateTop - 12, PlateTop, SKColors.Black.Fade(0), SKColors.Black.Fade(0.55f)))
            canvas.DrawRect(0, PlateTop - 12, area.Width, 12, shade);
        var ground = clan.Edge.Mix(CardPlace.Night, 0.45f);
        using (var foot = Brush.Down(PlateBottom, area.Bottom, ground.Mix(clan.Dark, 0.22f), ground))
            canvas.DrawRect(0, PlateBottom, area.Width, area.Height - PlateBottom, foot);
        using (var plate = Brush.Down(PlateTop, PlateBottom, clan.Base, clan.Base.Mix(clan.Dark, 0.7f), clan.Dark))
            canvas.DrawRect(0, PlateTop, area.Width, PlateBottom - PlateTop, plate);

        // The clan's sign twice, pressed into the plate, for those who can't tell the colours.
        using (var pressed = Brush.Solid(clan.Light.Fade(0.13f)))
        {
            foreach (float x in (ReadOnlySpan<float>)[19, area.Width - 19])
            {
                using var sign = Glyphs.Fit(Signs[Math.Clamp(number, 0, 3)], SKRect.Create(x - 13, PlateTop + 4, 26, 26));
                canvas.DrawPath(sign, pressed);
            }
        }

        using (var light = Brush.Solid(SKColors.White.Fade(0.28f)))
            canvas.DrawRect(0, PlateTop + 1.6f, area.Width, 0.8f, light);
        Bar(PlateTop, 2.2f);
        Bar(PlateBottom, 1.6f);
        canvas.Restore();

        void Bar(float y, float height)
        {
            using var edge = Brush.Solid(metal.Edge);
            canvas.DrawRect(0, y - height / 2 - 0.8f, area.Width, height + 1.6f, edge);
            using var bar = Brush.Linear(new(0, 0), new(area.Width, 0), metal.Base, metal.Light, metal.Base, metal.Dark, metal.Base);
            canvas.DrawRect(0, y - height / 2, area.Width, height, bar);
        }
    }

    private static void DrawFrame(SKCanvas canvas, SKRect area, Tone clan, Tone metal, bool shines)
    {
        DrawInnerShadow(canvas, area);
        Ring(canvas, area, 0, Inner + 0.8f, Brush.Solid(metal.Edge));
        Ring(canvas, area, 0.7f, Metal + 0.7f, shines
            ? Brush.Linear(
                new(0, 0), new(area.Width, area.Height), SKColors.White, metal.Base,
                SKColors.White, metal.Base, metal.Light, metal.Base, metal.Dark)
            : Brush.Linear(new(0, 0), new(area.Width, area.Height), metal.Light, metal.Base, metal.Light, metal.Base, metal.Dark, metal.Base));
        Ring(canvas, area, Metal + 0.9f, Inlay, Brush.Down(
            0, area.Height, clan.Light.Mix(clan.Base, 0.75f), clan.Base, clan.Base.Mix(clan.Dark, 0.4f)));
        Ring(canvas, area, Inlay + 0.2f, Inner, Brush.Linear(new(0, 0), new(area.Width, area.Height), metal.Dark, metal.Base, metal.Light));
        // The edges that face the light shine, and the others are dark: the outer ones stand out, the inlay lies deeper.
        Bevel(canvas, area, 0.7f, 1.5f, SKColors.White.Fade(0.85f), metal.Edge.Fade(0.75f));
        Bevel(canvas, area, Metal + 0.9f, Metal + 1.6f, SKColors.Black.Fade(0.45f), SKColors.White.Fade(0.4f));
    }

    /// <summary>What the frame casts on the picture, from the upper left.</summary>
    private static void DrawInnerShadow(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        using var inside = new SKRoundRect(SKRect.Inflate(area, -Inner, -Inner), Radius - Inner);
        canvas.ClipRoundRect(inside, antialias: true);
        canvas.Translate(1, 1.5f);
        using var shadow = Brush.Solid(SKColors.Black.Fade(0.7f)).Blur(2.4f);
        using var outer = new SKRoundRect(SKRect.Inflate(area, 8, 8), Radius);
        canvas.DrawRoundRectDifference(outer, inside, shadow);
        canvas.Restore();
    }

    /// <summary>A fine line with one colour at the upper and left edges, and another at the others.</summary>
    private static void Bevel(SKCanvas canvas, SKRect area, float from, float to, SKColor lit, SKColor dark)
    {
        // The colours change in the lower left and the upper right corner.
        float reach = (area.Width + area.Height) / 4;
        var middle = new SKPoint(area.MidX, area.MidY);
        var across = new SKPoint(area.Height, area.Width);
        float length = across.Length;
        var half = new SKPoint(across.X / length * reach, across.Y / length * reach);
        Ring(canvas, area, from, to, Brush.Linear(middle - half, middle + half, lit, lit, lit.Fade(0), dark.Fade(0), dark, dark));
    }

    /// <summary>The ground of level or cost: it grows out of the frame's corner.</summary>
    private static void DrawCorner(SKCanvas canvas, SKRect area, Tone clan, Tone metal, bool isLeft)
    {
        canvas.Save();
        if (!isLeft)
            canvas.Scale(-1, 1, area.MidX, 0);
        using (var edge = Brush.Solid(metal.Edge))
            Draw(0, edge);
        using (var rim = Brush.Linear(new(0, 0), new(28, 24), metal.Light, metal.Base, metal.Dark))
            Draw(0.8f, rim);
        using (var face = isLeft ? Brush.Down(0, 23, clan.Base, clan.Dark) : Brush.Down(0, 23, SKColor.Parse("3B2F5E"), SKColor.Parse("17102A")))
            Draw(2.4f, face);
        canvas.Restore();

        void Draw(float inset, SKPaint paint)
        {
            using var shape = new SKRoundRect();
            var box = new SKRect(inset, inset, 28 - inset, 23 - inset);
            SKPoint outer = new(Radius - inset, Radius - inset), small = new(3, 3), inner = new(9 - inset, 9 - inset);
            shape.SetRectRadii(box, [outer, small, inner, small]);
            canvas.DrawRoundRect(shape, paint);
        }
    }

    /// <summary>Leaves of gold around a stone in the lower corners, and on frames without a plate in all.</summary>
    private void DrawOrnaments(SKCanvas canvas, SKRect area, Tone clan, Tone metal)
    {
        Corner(1, -1);
        Corner(-1, -1);
        if (hasPlate)
            return;
        Corner(1, 1);
        Corner(-1, 1);

        void Corner(int right, int down)
        {
            canvas.Save();
            canvas.Translate(right > 0 ? area.Left : area.Right, down > 0 ? area.Top : area.Bottom);
            canvas.Scale(right * 0.74f, down * 0.74f);
            using var leaves = SKPath.ParseSvgPathData(
                "M-1 8 A9 9 0 0 1 8 -1 L31 -1 C27 2 26 5 20 6 C17 6.4 15.5 8 15 10 C14.6 13 13 14.6 10 15 C8 15.5 6.4 17 6 20 C5 26 2 27 -1 31 Z");
            using (var edge = Brush.Solid(metal.Edge).Line(1.6f))
                canvas.DrawPath(leaves, edge);
            using (var face = Brush.Linear(new(0, 0), new(16, 16), metal.Light, metal.Base, metal.Dark))
                canvas.DrawPath(leaves, face);
            using (var vein = Brush.Solid(metal.Dark.Fade(0.8f)).Line(0.8f))
            {
                canvas.DrawLine(13, 3, 23, 2, vein);
                canvas.DrawLine(3, 13, 2, 23, vein);
            }

            using (var edge = Brush.Solid(metal.Edge))
                canvas.DrawCircle(7.4f, 7.4f, 4.4f, edge);
            using (var stone = Brush.Radial(6.4f, 6.4f, 4.4f, SKColors.White, clan.Light, clan.Base, clan.Dark))
                canvas.DrawCircle(7.4f, 7.4f, 3.5f, stone);
            canvas.Restore();
        }
    }

    private static void DrawShine(SKCanvas canvas, SKRect area)
    {
        foreach (var (x, y, radius) in (ReadOnlySpan<(float, float, float)>)[
            (area.Width - 3, 62, 8), (3, 88, 6), (36, 2.5f, 6), (area.Width - 30, area.Height - 3, 6),
        ])
        {
            Light.Glow(canvas, new(x, y), radius, SKColor.Parse("FFF0B0").Fade(0.7f));
            Light.Glint(canvas, new(x, y), radius, SKColors.White);
        }
    }

    private static void Ring(SKCanvas canvas, SKRect area, float from, float to, SKPaint paint)
    {
        using (paint)
        {
            using var outer = new SKRoundRect(SKRect.Inflate(area, -from, -from), MathF.Max(Radius - from, 2));
            using var inner = new SKRoundRect(SKRect.Inflate(area, -to, -to), MathF.Max(Radius - to, 2));
            canvas.DrawRoundRectDifference(outer, inner, paint);
        }
    }
}
