using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>Neck, shoulders and what covers them, in the measures of <see cref="Head"/>.</summary>
internal static class Dress
{
    /// <summary>Where the picture of a bust ends below, and of someone whose arms are seen.</summary>
    public const float Foot = 66, Waist = 106;

    public static void Add(Layers layers, Person person, SKColor cloth, bool isBust)
    {
        float wide = WidthOf(person), near = person.Turn * 4, low = isBust ? 84 : 140;
        float neck = (person.IsWoman ? 7.5f : 10.5f) + person.Build * 1.2f - (person.Age == 0 ? 1.5f : 0);
        layers.Add(Curves.Closed(new(-neck, 12), new(neck + 2, 12), new(neck + 1, 34), new(neck + 7, 44), new(0, 62), new(-neck - 7, 44), new(-neck - 1, 34)), person.Skin);
        layers.Tint(Curves.Closed(new(-20, 10), new(24, 10), new(24, 40), new(9, 44), new(2, 36), new(-13, 29)), person.Skin.Mix(SKColor.Parse("5A2038"), 0.42f));

        SKPoint[] left = [new(-wide - near, 80), new(-wide - near, 51), new(-wide * 0.76f - near, 40), new(-neck - 4, 32.5f)], right = [new(neck + 4, 32.5f), new(wide * 0.76f, 39), new(wide - near * 0.4f, 50), new(wide - near * 0.4f, 80)];
        if (!isBust)
        {
            float waist = (person.IsWoman ? 21 : 29) + person.Build * 7, hip = (person.IsWoman ? 33 : 32) + person.Build * 6;
            left = [new(-hip - 3, 142), new(-hip - 3, 118), new(-waist, 94), new(-wide * 0.80f, 70), new(-wide * 0.92f - near, 50), new(-wide * 0.74f - near, 39.5f), new(-neck - 4, 32.5f)];
            right = [new(neck + 4, 32.5f), new(wide * 0.74f, 39), new(wide * 0.86f, 50), new(wide * 0.78f, 70), new(waist, 94), new(hip, 118), new(hip, 142)];
        }

        float open = person.Dress is "tunic" or "apron" ? 54 : 47;
        var torso = new Func<SKPath>(() => Curves.Closed([.. left, new(-neck - 1, 37), new(-3, open), new(3, open), new(neck + 1, 37), .. right]));
        switch (person.Dress)
        {
            case "tunic" or "apron":
                layers.Add(torso(), cloth);
                layers.Cut(Curves.Open(new(-wide * 0.62f - near, 52), new(-wide * 0.56f - near, 60), new(-wide * 0.6f - near, 72)));
                layers.Cut(Curves.Open(new(wide * 0.62f, 52), new(wide * 0.56f, 60), new(wide * 0.6f, 72)));
                if (person.Dress == "apron")
                {
                    layers.Add(Curves.Closed(new(-20, low), new(-19, 55), new(-17, 55), new(17, 55), new(19, 55), new(20, low)), Leather);
                    layers.Add(Curves.Closed(new(-19, 58), new(-17, 36), new(-12, 35), new(-13, 58)), Leather);
                    layers.Add(Curves.Closed(new(19, 58), new(17, 36), new(12, 35), new(13, 58)), Leather);
                }
                else
                    AddHem(layers, neck, open, Gold);
                break;
            case "barrel":
                layers.Add(torso(), Linen);
                layers.Add(Curves.Closed(new(-40, low), new(-43, 84), new(-38, 50), new(-38, 50), new(0, 57), new(38, 50), new(38, 50), new(43, 84), new(40, low)), Wood);
                foreach (float x in (ReadOnlySpan<float>)[-27, -10, 9, 27])
                    layers.Cut(Curves.Open(new(x * 0.95f, 56 - MathF.Abs(x) * 0.1f), new(x * 1.08f, 84), new(x, low)), 1);
                foreach (float y in (ReadOnlySpan<float>)[61, 90])
                    layers.Add(Curves.Closed(new(-42, y - 4), new(0, y + 3), new(42, y - 4), new(43, y + 3), new(0, y + 10), new(-43, y + 3)), Iron);
                foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                    layers.Add(Limb.Along((new(side * 19, 35), 3.6f), (new(side * 22, 53), 3.6f)), Leather);
                break;
            case "robe":
                layers.Add(torso(), cloth);
                layers.Add(Curves.Closed(new(neck + 1, 32), new(neck + 7, 34), new(2, 60), new(-8, low), new(-18, low), new(-4, 54)), Gold);
                layers.Add(Curves.Closed(new(-neck - 1, 32), new(-neck - 7, 34), new(-2, 58), new(12, low), new(22, low), new(5, 52)), Gold);
                break;
            case "armour":
                layers.Add(torso(), Steel);
                layers.Cut(Curves.Open(new(person.Turn * 5, 48), new(person.Turn * 8, 58), new(person.Turn * 6, 72)));
                layers.Add(Curves.Closed(new(-neck - 5, 31), new(0, 43), new(neck + 5, 31), new(neck + 10, 41), new(0, 54), new(-neck - 10, 41)), Steel.Mix(SKColors.White, 0.2f));
                layers.Cut(Curves.Open(new(-neck - 9, 42), new(0, 55), new(neck + 9, 42)), 1.8f, Gold);
                foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                {
                    float x = side * wide * 0.72f - (side < 0 ? near : 0);
                    if (isBust)
                        layers.Add(Curves.Closed(new(x - 15, 76), new(x - 15, 58), new(x, 48), new(x + 15, 58), new(x + 15, 76)), Steel);
                    layers.Add(Curves.Closed(new(x - 17, 62), new(x - 16, 44), new(x, 35), new(x + 16, 44), new(x + 17, 62), new(x, 56)), cloth);
                    layers.Cut(Curves.Open(new(x - 15, 54), new(x - 10, 47), new(x + 10, 47), new(x + 15, 54)));
                }

                break;
            case "coat":
                layers.Add(torso(), cloth);
                layers.Add(Curves.Closed(new(-3, 62), new(-neck - 9, 52), new(-neck - 13, 36), new(-neck - 6, 23), new(-neck - 3, 34), new(-2, 52)), cloth.Mix(SKColors.White, 0.14f));
                layers.Add(Curves.Closed(new(3, 62), new(neck + 9, 52), new(neck + 13, 36), new(neck + 6, 23), new(neck + 3, 34), new(2, 52)), cloth.Mix(SKColors.White, 0.14f));
                layers.Cut(Curves.Open(new(0, 58), new(0, 64), new(0, 72)));
                foreach (float y in (ReadOnlySpan<float>)[59, 67])
                    layers.Add(Curves.Oval(-5, y, 2, 2), Gold, 0.7f);
                break;
            case "ruff":
                layers.Add(torso(), cloth);
                layers.Add(Curves.Closed(new(-16, 25), new(-31, 30), new(-30, 44), new(-12, 53), new(12, 53), new(30, 43), new(30, 30), new(16, 25), new(8, 34), new(-8, 34)), Linen);
                for (int i = -5; i <= 5; i++)
                    layers.Cut(Curves.Open(new(i * 2.3f, 37.5f - i * i * 0.2f), new(i * 4.9f, 48 - i * i * 0.46f)), 0.9f);
                break;
            case "shells":
                layers.Add(torso(), person.Skin, 0);
                layers.Cut(Curves.Open(new(1, 92), new(1.4f, 96)), 1.2f, person.Skin.Mix(Shade, 0.6f));
                foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                {
                    layers.Add(Curves.Closed(new(side * 1, 78), new(side * 3, 58), new(side * 18, 50), new(side * 33, 58), new(side * 33, 72), new(side * 18, 82)), cloth.Mix(SKColors.White, 0.2f));
                    foreach (float x in (ReadOnlySpan<float>)[8, 17, 26])
                        layers.Cut(Curves.Open(new(side * 16, 79), new(side * x, 57)), 0.8f);
                }

                layers.Cut(Curves.Open(new(-neck - 3, 36), new(-3, 50), new(3, 50), new(neck + 3, 36)), 3.2f);
                layers.Cut(Curves.Open(new(-neck - 3, 36), new(-3, 50), new(3, 50), new(neck + 3, 36)), 1.8f, Gold);
                layers.Add(Curves.Oval(0, 49, 3.6f, 3.6f), Linen, 0.8f);
                break;
            case "vest":
                layers.Add(torso(), person.Skin, 0);
                layers.Dent(Curves.Closed(new(-1.4f, 50), new(1.4f, 50), new(2, 140), new(-2, 140)), 0.7f);
                layers.Dent(Curves.Closed(new(-22, 72), new(0, 76), new(22, 72), new(20, 77), new(0, 80), new(-20, 77)), 0.7f);
                layers.Add(Curves.Closed([.. left, new(-neck - 6, 34), new(-20, 50), new(-21, 80), new(-24, low)]), cloth);
                layers.Add(Curves.Closed([.. right, new(25, low), new(22, 80), new(20, 50), new(neck + 6, 34)]), cloth);
                layers.Cut(Curves.Open(new(-neck - 6, 35), new(-19, 50), new(-20, 80), new(-23, low)), 2.2f, Gold);
                layers.Cut(Curves.Open(new(neck + 6, 35), new(19, 50), new(21, 80), new(24, low)), 2.2f, Gold);
                break;
            case "fur":
                layers.Add(torso(), cloth);
                layers.Add(Fur(neck), SKColor.Parse("E0CDB2"));
                for (int i = 1; i < 8; i++)
                    layers.Cut(Curves.Open(FurAt(i / 8f, 0.55f, neck), FurAt(i / 8f + 0.02f, 0.8f, neck)), 0.9f);
                break;
            case "scarf":
                layers.Add(torso(), cloth);
                layers.Add(Curves.Closed(new(-16, 42), new(-4, 42), new(-5, 62), new(-9, 75), new(-20, 72), new(-19, 58)), Red);
                layers.Add(Curves.Closed(new(-neck - 8, 28), new(0, 38), new(neck + 8, 28), new(neck + 11, 40), new(0, 52), new(-neck - 11, 41)), Red);
                break;
            default:
                layers.Add(torso(), Linen.Mix(Leather, 0.35f));
                layers.Add(Curves.Closed([.. left, new(-neck - 6, 34), new(-8, 44), new(-13, 60), new(-20, low)]), cloth);
                layers.Add(Curves.Closed([.. right, new(20, low), new(13, 60), new(7, 44), new(neck + 6, 34)]), cloth);
                layers.Cut(Curves.Open(new(-28, 46), new(-30, 58), new(-26, 74)));
                layers.Cut(Curves.Open(new(28, 46), new(31, 58), new(27, 74)));
                layers.Add(Curves.Oval(0, 45, 5, 5), Gold);
                break;
        }
    }

    /// <summary>A thick collar whose edge is all tufts.</summary>
    private static SKPath Fur(float neck)
    {
        const int Tufts = 13;
        var points = new List<SKPoint>();
        for (int i = 0; i <= Tufts; i++)
        {
            var tip = FurAt((i + 0.3f) / Tufts, 1.12f, neck);
            points.AddRange([FurAt(i / (float)Tufts, 0.92f, neck), tip, tip]);
        }

        return Curves.Closed([.. points, FurAt(1, 0.2f, neck), FurAt(0.5f, 0.25f, neck), FurAt(0, 0.2f, neck)]);
    }

    /// <param name="along">From the left, 0, to the right, 1.</param>
    /// <param name="out">From the neck, 0, to the edge, 1.</param>
    private static SKPoint FurAt(float along, float @out, float neck)
    {
        float angle = MathF.PI * (1.06f - along * 1.12f);
        return new(MathF.Cos(angle) * (neck + 2 + @out * 20), 31 + MathF.Sin(angle) * (5 + @out * 19));
    }

    /// <summary>From the middle to the tip of a shoulder.</summary>
    public static float WidthOf(Person person) => (person.IsWoman ? 39 : 45) + person.Build * 5 - (person.Age == 0 ? 9 : 0);

    /// <summary>With the folds of the cloth below it.</summary>
    public static void AddBelt(Layers layers, Person person)
    {
        if (person.Dress is "apron" or "barrel" || Tails.Replace(person))
            return;
        float waist = (person.IsWoman ? 27 : 32) + person.Build * 6.6f;
        foreach (float x in (ReadOnlySpan<float>)[-0.62f, -0.2f, 0.36f, 0.7f])
            layers.Cut(Curves.Open(new(x * waist, 108), new(x * waist * 1.08f, 122), new(x * waist * 1.12f, 134)), 0.9f);
        layers.Add(Polygon.Of([new(-waist, 94), new(0, 99), new(waist, 94), new(waist + 1, 102), new(0, 107), new(-waist - 1, 102)]), Leather);
        layers.Add(Polygon.Of([new(3, 96), new(13, 95), new(13, 107), new(3, 108)]), Gold);
    }

    private static void AddHem(Layers layers, float neck, float open, SKColor colour)
    {
        SKPoint[] line = [new(-neck - 3, 34), new(-neck + 1, 41), new(0, open + 2.5f), new(neck - 1, 41), new(neck + 3, 34)];
        layers.Cut(Curves.Open(line), 4.4f);
        layers.Cut(Curves.Open(line), 2.6f, colour);
    }
}
