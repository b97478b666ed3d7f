using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;
using Scales = Artwork.Pictures.Beasts.Scales;

namespace Artwork.Pictures.People;

/// <summary>What covers shoulders and chest, a method for each. The measures are those of <see cref="Head"/>.</summary>
internal sealed partial class Garment
{
    private readonly Layers layers;
    private readonly Person person;
    private readonly SKColor cloth, second, trim;
    private readonly bool isBust;

    /// <summary>Half the width of shoulders, neck and waist.</summary>
    private readonly float wide, neck, waist;

    /// <summary>How much the nearer shoulder stands out.</summary>
    private readonly float near;

    /// <summary>Where the front is, which turns with the body.</summary>
    private readonly float front;

    /// <summary>Where the garment ends, and its neckline.</summary>
    private readonly float low, open;

    /// <summary>Its outline, up the left side and down the right one.</summary>
    private readonly SKPoint[] left, right;

    public Garment(Layers layers, Person person, Outfit outfit, Extent extent)
    {
        (this.layers, this.person, isBust) = (layers, person, extent == Extent.Bust);
        (cloth, second, trim) = outfit;
        (wide, neck, near, front) = (Dress.WidthOf(person), Dress.NeckOf(person), person.Turn * 5, Dress.FrontOf(person));
        float far = Dress.FarOf(person);
        (low, open) = (isBust ? 84 : Legs.HasSkirt(person) ? 112 : 140, person.Dress is "tunic" or "apron" ? 56 : 47);
        waist = (person.Dress == "stripes" ? 15 : person.IsWoman ? 21 : 29) + person.Stature.Girth * 7;
        if (isBust)
        {
            left = [new(-wide - near, 80), new(-wide - near, 51), new(-wide * 0.76f - near, 40), new(-neck - 4, 32.5f)];
            right = [new(neck + 4, 32.5f), new(far * 0.76f, 39), new(far, 50), new(far, 80)];
            return;
        }

        float hip = (person.Dress == "stripes" ? 27 : person.IsWoman ? 33 : 32) + person.Stature.Girth * 6;
        // Above a skirt it ends at the waist.
        SKPoint[] leftHip = Legs.HasSkirt(person) ? [new(-waist - 4, 114)] : [new(-hip - 3, 142), new(-hip - 3, 118)];
        SKPoint[] rightHip = Legs.HasSkirt(person) ? [new(waist + 4, 114)] : [new(hip, 118), new(hip, 142)];
        left =
        [
            .. leftHip, new(-waist, 94), new(-wide * 0.80f, 70), new(-wide * 0.92f - near, 50),
            new(-wide * 0.74f - near, 39.5f), new(-neck - 4, 32.5f),
        ];
        right = [new(neck + 4, 32.5f), new(far * 0.74f, 39), new(far * 0.86f, 50), new(far * 0.78f, 70), new(waist, 94), .. rightHip];
    }

    public void Add()
    {
        switch (person.Dress)
        {
            case "tunic" or "apron":
                AddTunic();
                break;
            case "barrel":
                AddBarrel();
                break;
            case "robe":
                AddRobe();
                break;
            case "armour":
                AddArmour();
                break;
            case "coat":
                AddCoat();
                break;
            case "ruff":
                AddRuff();
                break;
            case "stripes":
                AddStripes();
                break;
            case "vest":
                AddVest();
                break;
            case "fur":
                AddFur();
                break;
            case "scarf":
                AddScarf();
                break;
            default:
                AddJacket();
                break;
        }
    }

    private void AddTunic()
    {
        AddTorso(cloth);
        AddFolds();
        if (person.Dress == "apron")
        {
            layers.Add(Curves.Closed(new(-21, low), new(-20, 57), new(-18, 57), new(18, 57), new(20, 57), new(21, low)), Leather);
            layers.Fold(
                (new(-17, 60), new(-10, 74), new(-14, 92), 3),
                (new(18, 62), new(12, 76), new(13, 96), 3.4f), (new(-6, 104), new(-2, 92), new(-4, 78), 3));
            layers.Trim(Curves.Open(
                new(-18, low), new(-17.4f, 60.5f), new(0, 60.5f), new(17.4f, 60.5f), new(18, low)), 1.6f, Leather.Mix(Straw, 0.3f), Straw);
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            {
                layers.Add(Curves.Closed(new(side * 19, 60), new(side * 17, 36), new(side * 12, 35), new(side * 13, 60)), Leather);
                layers.Add(Curves.Oval(side * 16, 60, 2.4f, 2.4f), Gold, 0.8f);
            }

            layers.Add(Curves.Closed(new(-11, 78), new(11, 78), new(11, 96), new(0, 99), new(-11, 96)), Leather.Mix(SKColors.White, 0.12f), 0.8f);
            return;
        }

        // An embroidered border, and a shirt in the slit.
        layers.Trim(Curves.Open(
            new(-neck - 5, 33), new(-neck - 3, 44), new(front * 0.5f - 4, open + 7),
            new(front * 0.5f, open + 22), new(front * 0.5f + 4, open + 7), new(neck + 3, 44), new(neck + 6, 33)), 7, second, trim);
        if (person.Taste % 2 == 0 && person.Pose?.Thing == null)
            AddStrap();
        layers.Add(Curves.Closed(
            new(-neck - 1, 34), new(-neck + 1, 42), new(front * 0.5f - 1, open + 14),
            new(front * 0.5f + 1, open + 14), new(neck, 42), new(neck + 2, 34), new(front * 0.5f, 50)), Linen, 0.8f);
        layers.Cut(Curves.Open(new(front * 0.5f - 3.6f, 51), new(front * 0.5f + 3.6f, 54)), 1.1f, Leather);
        layers.Cut(Curves.Open(new(front * 0.5f + 3.2f, 50), new(front * 0.5f - 3, 55)), 1.1f, Leather);
    }

    /// <summary>For a scabbard or a bag at the hip.</summary>
    private void AddStrap()
    {
        layers.Trim(Curves.Open(new(wide * 0.62f, 38), new(front + 8, 60), new(-waist - 6, 90)), 7, Leather, Straw);
        layers.Add(Polygon.Of([new(front + 1, 60), new(front + 9, 55), new(front + 14, 62), new(front + 6, 67)]), Gold, 0.9f);
    }

    private void AddBarrel()
    {
        AddTorso(Linen);
        layers.Add(Curves.Closed(
            new(-40, low), new(-43, 84), new(-38, 50), new(-38, 50), new(0, 57), new(38, 50), new(38, 50), new(43, 84), new(40, low)), Wood);
        foreach (float x in (ReadOnlySpan<float>)[-27, -10, 9, 27])
            layers.Cut(Curves.Open(new(x * 0.95f, 56 - MathF.Abs(x) * 0.1f), new(x * 1.08f, 84), new(x, low)), 1);
        foreach (float y in (ReadOnlySpan<float>)[61, 90])
        {
            layers.Add(Curves.Closed(new(-42, y - 4), new(0, y + 3), new(42, y - 4), new(43, y + 3), new(0, y + 10), new(-43, y + 3)), Iron);
            layers.Polish();
        }

        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Limb.Along((new(side * 19, 35), 3.6f), (new(side * 22, 53), 3.6f)), Leather);
        Cooperage.AddPrice(layers, new(23, 56));
    }

    private void AddArmour()
    {
        AddTorso(Steel);
        layers.Polish();
        layers.Shade(Curves.Closed(new(-neck, 40), new(wide * 0.5f, 40), new(wide * 0.5f, 54), new(0, 62)), 0.25f);
        // The ridge of the breastplate, and the bands below it.
        layers.Fold((new(front, 50), new(front + 4, 64), new(front + 1, 84), 3.6f));
        if (person.Cut == "scales")
        {
            Scales.Lay(layers, new(-wide - 10, 56, wide + 10, low), 9);
        }
        else
        {
            foreach (float y in (ReadOnlySpan<float>)[80, 89])
                layers.Cut(Curves.Open(new(-wide, y - 7), new(front, y + 4), new(wide, y - 7)), 1);
        }

        if (person.Cut == "tabard")
            AddTabard();
        else
            AddStrap();
        layers.Add(Curves.Closed(
            new(-neck - 5, 30), new(0, 42), new(neck + 5, 30), new(neck + 11, 41),
            new(0, 55), new(-neck - 11, 41)), Steel.Mix(SKColors.White, 0.2f));
        layers.Polish();
        layers.Trim(Curves.Open(new(-neck - 10, 41.5f), new(0, 55), new(neck + 10, 41.5f)), 2.4f, Gold);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            float x = side * wide * (side < 0 ? 0.72f : 0.8f) - (side < 0 ? near : 0);
            if (isBust)
                layers.Add(Curves.Closed(new(x - 15, 76), new(x - 15, 58), new(x, 48), new(x + 15, 58), new(x + 15, 76)), Steel);
            if (isBust || side > 0)
                AddPauldron(layers, new(x, 50), cloth, wide / 45);
        }
    }

    /// <summary>A cloth over the plates, parted in two colours, with a star.</summary>
    private void AddTabard()
    {
        layers.Add(Curves.Closed(new(front - 24, 44), new(front - 24, 44), new(front + 25, 44), new(front + 25, 44), new(front + 22, 80),
            new(front + 25, low), new(front - 25, low), new(front - 22, 80)), cloth);
        layers.Tint(Curves.Closed(new(front, 40), new(front, 40), new(front + 40, 40), new(front + 40, low), new(front, low), new(front, low)),
            second);
        layers.Fold(
            (new(front - 14, 52), new(front - 17, 76), new(front - 14, low), 4), (new(front + 14, 54), new(front + 16, 78), new(front + 12, low), 4));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Trim(Curves.Open(new(front + side * 23, 46), new(front + side * 20, 80), new(front + side * 23, low)), 2.4f, trim);
        layers.Add(Light.Star(new(front, 76), 12, 5, 8), trim, 0.9f);
    }

    /// <summary>Plates that overlap on a shoulder.</summary>
    public static void AddPauldron(Layers layers, SKPoint shoulder, SKColor colour, float size)
    {
        using var moved = layers.Move(shoulder, size: size);
        foreach (float y in (ReadOnlySpan<float>)[13, 6])
        {
            layers.Add(Curves.Closed(
                new(-13 - y * 0.1f, y + 8), new(-17, y - 10), new(0, y - 14), new(17, y - 10), new(13 + y * 0.1f, y + 8), new(0, y + 4)), Steel);
            layers.Polish(0.7f);
        }

        layers.Add(Curves.Closed(new(-19, 9), new(-18, -7), new(0, -18), new(18, -7), new(19, 9), new(0, 3)), colour);
        layers.Polish(0.8f);
        layers.Trim(Curves.Open(new(-18, 5), new(0, 0.5f), new(18, 5)), 2.4f, Gold);
        layers.Add(Curves.Oval(-1, -6, 3, 3), Gold, 0.8f);
    }

    private void AddCoat()
    {
        if (person.Cut == "uniform")
        {
            AddUniform();
            return;
        }

        // A waistcoat with a scarf, under an open coat.
        AddTorso(second);
        layers.Weave(trim.Fade(0.35f), 7);
        foreach (float y in (ReadOnlySpan<float>)[66, 76, 86, 96])
            layers.Add(Curves.Oval(front + 1, y, 1.9f, 1.9f), Gold, 0.7f);
        layers.Add(Curves.Closed(
            new(-neck - 1, 31), new(front * 0.6f, 42), new(neck + 2, 31), new(neck + 3, 42),
            new(front + 7, 58), new(front, 64), new(front - 7, 58), new(-neck - 3, 42)), Linen);
        layers.Fold(
            (new(front, 46), new(front - 3, 54), new(front - 4, 61), 2.4f), (new(front + 2, 46), new(front + 4, 52), new(front + 4, 60), 2.2f));
        AddSide([.. left, new(-neck - 3, 34), new(front - 14, 58), new(front - 12, 84), new(front - 17, low)]);
        AddSide([.. right, new(front + 19, low), new(front + 13, 84), new(front + 15, 58), new(neck + 3, 34)]);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Lapels with a notch, and a raised collar behind them.
            layers.Add(Curves.Closed(
                new(side * (neck + 1), 24), new(side * (neck + 7), 24), new(side * (neck + 15), 40),
                new(side * (neck + 15), 40), new(side * (neck + 9), 47), new(side * (neck + 16), 50), new(side * (neck + 16), 50),
                new(front + side * 14, 78), new(front + side * 10, 78), new(front + side * 8, 60), new(side * (neck + 2), 38)),
                cloth.Mix(SKColors.White, 0.1f));
            layers.Trim(Curves.Open(
                new(side * (neck + 8), 25), new(side * (neck + 15), 40), new(side * (neck + 9), 47),
                new(side * (neck + 16), 50), new(front + side * 14, 78)), 1.8f, trim);
        }

        void AddSide(SKPoint[] outline)
        {
            layers.Add(Curves.Closed(outline), cloth);
            AddFolds();
        }
    }

    private void AddRuff()
    {
        AddTorso(cloth);
        layers.Polish(0.35f);
        AddFolds();
        // A bodice of another cloth, laced, which runs to a point.
        layers.Add(Curves.Closed(
            new(front - 17, 50), new(front + 17, 50), new(front + 13, 76),
            new(front + 3, 106), new(front, 112), new(front - 3, 106), new(front - 13, 76)), second);
        layers.Weave(trim.Fade(0.55f), 8);
        layers.Trim(Curves.Open(new(front - 16, 48), new(front - 12, 78), new(front, 110)), 2.4f, trim);
        layers.Trim(Curves.Open(new(front + 16, 48), new(front + 12, 78), new(front, 110)), 2.4f, trim);
        layers.Shade(Curves.Closed(new(front - 24, 44), new(front + 24, 44), new(front + 20, 60), new(front, 66), new(front - 16, 60)), 0.4f);
        layers.Add(Curves.Closed(
            new(-16, 25), new(-32, 30), new(-31, 45), new(-12, 55), new(12, 55),
            new(31, 44), new(31, 30), new(16, 25), new(8, 34), new(-8, 34)), Linen);
        for (int i = -5; i <= 5; i++)
            layers.Fold((new(i * 5.3f, 51 - i * i * 0.5f), new(i * 3.6f, 44 - i * i * 0.3f), new(i * 2.3f, 37 - i * i * 0.2f), 2.6f));
        layers.Add(Curves.Oval(front * 0.6f, 40, 3.4f, 4), trim, 0.9f);
    }

    private void AddStripes()
    {
        layers.Add(Torso(), person.Skin, 0);
        layers.Bloom(new(waist, 96), 10, 26, person.Skin.Mix(Shade, 0.4f).Fade(0.5f));
        layers.Bloom(new(0, 84), 26, 7, person.Skin.Mix(Shade, 0.4f).Fade(0.5f));
        layers.Cut(Curves.Open(new(1, 98), new(1.4f, 101)), 1.2f, person.Skin.Mix(Shade, 0.6f));
        // As for the beach.
        using (var torso = Torso())
        using (var part = Curves.Closed(
            new(-60, 44), new(-60, 44), new(-18, 52), new(0, 57), new(18, 52), new(60, 44), new(60, 44), new(60, 84), new(60, 84), new(0, 88),
            new(-60, 84), new(-60, 84)))
            layers.Add(torso.Op(part, SKPathOp.Intersect), second);
        foreach (float y in (ReadOnlySpan<float>)[63, 72, 81])
            layers.Trim(Curves.Open(new(-60, y - 2), new(-17, y + 2), new(0, y), new(17, y + 2), new(60, y - 2)), 3.6f, Linen);
        layers.Shade(Curves.Closed(new(-30, 72), new(-16, 76), new(0, 71), new(16, 76), new(30, 72), new(24, 82), new(0, 80), new(-24, 82)), 0.3f);
        layers.Cut(Curves.Open(new(-neck - 3, 36), new(-3, 50), new(3, 50), new(neck + 3, 36)), 3.2f);
        layers.Cut(Curves.Open(new(-neck - 3, 36), new(-3, 50), new(3, 50), new(neck + 3, 36)), 1.8f, Gold);
        layers.Add(Curves.Oval(0, 49, 3.6f, 3.6f), Linen, 0.8f);
        if (isBust)
            return;
        // Where skin becomes scales: a girdle of pearls.
        layers.Add(Curves.Closed(
            new(-29, 116), new(-29, 116), new(-16, 126), new(0, 131), new(16, 126), new(28, 116), new(28, 116), new(34, 134), new(22, 150),
            new(0, 154), new(-22, 150), new(-35, 134)), cloth, 0);
        Scales.Lay(layers, new(-42, 108, 42, 154), 9);
        layers.Trim(Curves.Open(new(-35, 116), new(-16, 127), new(0, 132), new(16, 127), new(35, 116)), 4, Gold, Linen);
    }

    private void AddVest()
    {
        layers.Add(Torso(), person.Skin, 0);
        layers.Dent(Curves.Closed(new(-1.4f, 50), new(1.4f, 50), new(2, 140), new(-2, 140)), 0.7f);
        layers.Dent(Curves.Closed(new(-22, 72), new(0, 76), new(22, 72), new(20, 77), new(0, 80), new(-20, 77)), 0.7f);
        layers.Add(Curves.Closed([.. left, new(-neck - 6, 34), new(-20, 50), new(-21, 80), new(-24, low)]), second);
        layers.Weave(trim.Fade(0.6f), 9);
        layers.Trim(Curves.Open(new(-neck - 6, 35), new(-19, 50), new(-20, 80), new(-23, low)), 4.4f, trim, second);
        layers.Add(Curves.Closed([.. right, new(25, low), new(22, 80), new(20, 50), new(neck + 6, 34)]), second);
        layers.Weave(trim.Fade(0.6f), 9);
        layers.Trim(Curves.Open(new(neck + 6, 35), new(19, 50), new(21, 80), new(24, low)), 4.4f, trim, second);
    }

    private void AddFur()
    {
        AddTorso(cloth);
        AddFolds();
        layers.Add(Curves.Closed(
            new(front - 12, 44), new(front + 12, 44), new(front + 11, 80), new(front + 14, low), new(front - 14, low), new(front - 11, 80)), second);
        layers.Weave(trim.Fade(0.55f), 8);
        layers.Trim(Curves.Open(new(front - 10.5f, 44), new(front - 9, 80), new(front - 12, low)), 2.6f, trim);
        layers.Trim(Curves.Open(new(front + 10.5f, 44), new(front + 9, 80), new(front + 12, low)), 2.6f, trim);
        layers.Shade(Curves.Closed(new(front - 24, 44), new(front + 24, 44), new(front + 20, 60), new(front, 64), new(front - 16, 60)), 0.4f);
        layers.Add(FurCollar(), Pelt);
        for (int i = 1; i < 12; i++)
            layers.Fold((FurAt(i / 12f, 1), FurAt(i / 12f + 0.015f, 0.75f), FurAt(i / 12f, 0.45f), 2));
        // A chain of office.
        SKPoint[] chain = [FurAt(0.16f, 0.7f), new(front - 10, 66), new(front, 71), new(front + 11, 66), FurAt(0.84f, 0.7f)];
        layers.Cut(Curves.Open(chain), 3.4f);
        layers.Cut(Curves.Open(chain), 2, Gold);
        layers.Add(Curves.Oval(front, 68, 5, 5), Gold, 0.9f);
        layers.Add(Curves.Oval(front, 68, 2.2f, 2.2f), second, 0.7f);
    }

    private void AddScarf()
    {
        AddTorso(cloth);
        AddFolds();
        layers.Cut(Curves.Open(new(front + 2, 50), new(front + 3, 76), new(front + 1, low)));
        foreach (float y in (ReadOnlySpan<float>)[64, 77, 90])
            layers.Add(Curves.Oval(front + 8, y, 2.2f, 2.2f), Wood, 0.8f);
        layers.Shade(Curves.Closed(new(-neck - 14, 42), new(neck + 17, 42), new(neck + 10, 56), new(0, 60), new(-neck - 6, 56)), 0.4f);
        layers.Add(Curves.Closed(new(-17, 42), new(-3, 42), new(-4, 62), new(-7, 84), new(-22, 80), new(-20, 58)), Red);
        foreach (float y in (ReadOnlySpan<float>)[66, 74])
            layers.Trim(Curves.Open(new(-24, y - 2), new(-2, y + 2)), 2.4f, Linen);
        layers.Add(Curves.Closed(new(-neck - 8, 27), new(0, 38), new(neck + 8, 27), new(neck + 12, 40), new(0, 53), new(-neck - 12, 41)), Red);
        layers.Fold(
            (new(-neck - 9, 36), new(-4, 44), new(8, 45), 3),
            (new(neck + 9, 34), new(4, 43), new(-4, 43), 3), (new(-14, 46), new(-6, 49), new(4, 49), 2.4f));
    }

    private void AddJacket()
    {
        AddTorso(second);
        layers.Weave(trim.Fade(0.3f), 8);
        layers.Shade(Curves.Closed(new(-20, 30), new(20, 30), new(14, 60), new(12, low), new(front, low), new(front - 2, 70), new(-8, 56)), 0.35f);
        AddSide([.. left, new(-neck - 6, 34), new(-8, 44), new(-13, 60), new(-20, low)], -1);
        AddSide([.. right, new(22, low), new(14, 60), new(7, 44), new(neck + 6, 34)], 1);
        layers.Add(Curves.Closed(new(-6, 41), new(0, 38), new(6, 41), new(6, 48), new(0, 52), new(-6, 48)), trim);
        layers.Add(Curves.Oval(0, 45, 2.6f, 2.6f), cloth.Mix(SKColors.White, 0.3f), 0.7f);

        // Each half is held at the clasp, from where its folds fall.
        void AddSide(SKPoint[] outline, float side)
        {
            layers.Add(Curves.Closed(outline), cloth);
            layers.Fold(
                (new(side * 9, 44), new(side * 24, 52), new(side * 33, 82), 3.6f),
                (new(side * 10, 48), new(side * 19, 62), new(side * 24, 96), 3.6f), (new(side * 10, 42), new(side * 26, 44), new(side * 38, 58), 3));
            layers.Trim(Curves.Open(new(side * (neck + 5), 34), new(side * 7.5f, 44), new(side * 13.5f, 60), new(side * 21, low)), 4, trim, second);
        }
    }

    private void AddTorso(SKColor colour)
    {
        layers.Add(Torso(), colour);
        if (isBust)
            layers.Pen((new(-wide * 0.74f - near, 48), new(-wide * 0.6f - near, 60), new(-wide * 0.66f - near, 84), 1.7f),
                (new(wide * 0.76f, 48), new(wide * 0.62f, 60), new(wide * 0.68f, 84), 1.7f));
        else if (!Legs.HasSkirt(person))
            layers.Trim(Curves.Open(new(-wide - 20, 134), new(0, 138), new(wide + 20, 134)), 6, person.Dress == "armour" ? Gold : second, trim);
        // Below the chin and the hair.
        layers.Shade(Curves.Closed(new(-neck - 4, 30), new(neck + 8, 30), new(neck + 14, 40), new(neck + 4, 50), new(3, 58), new(-neck + 2, 49)));
    }

    /// <summary>From the armpits and the shoulders across the chest, and up from the belt.</summary>
    private void AddFolds() => layers.Fold(
        (new(-wide * 0.7f, 66), new(-wide * 0.42f, 68), new(-wide * 0.1f, 84), 4.4f),
        (new(wide * 0.8f, 58), new(wide * 0.56f, 66), new(wide * 0.22f, 84), 5),
        (new(wide * 0.74f, 74), new(wide * 0.58f, 80), new(wide * 0.42f, 94), 3.4f),
        (new(-waist * 0.66f, 102), new(-waist * 0.76f, 88), new(-waist * 0.62f, 76), 4),
        (new(-waist * 0.24f, 102), new(-waist * 0.34f, 92), new(-waist * 0.26f, 82), 3),
        (new(waist * 0.56f, 102), new(waist * 0.7f, 92), new(waist * 0.6f, 80), 3.6f));

    private SKPath Torso() => Curves.Closed([.. left, new(-neck - 1, 37), new(-3, open), new(3, open), new(neck + 1, 37), .. right]);

    /// <summary>A thick collar whose edge is all tufts.</summary>
    private SKPath FurCollar()
    {
        const int Tufts = 13;
        var points = new List<SKPoint>();
        for (int i = 0; i <= Tufts; i++)
        {
            var tip = FurAt((i + 0.3f) / Tufts, 1.12f);
            points.AddRange([FurAt(i / (float)Tufts, 0.92f), tip, tip]);
        }

        return Curves.Closed([.. points, FurAt(1, 0.2f), FurAt(0.5f, 0.25f), FurAt(0, 0.2f)]);
    }

    /// <param name="along">From the left, 0, to the right, 1.</param>
    /// <param name="out">From the neck, 0, to the edge, 1.</param>
    private SKPoint FurAt(float along, float @out)
    {
        float angle = MathF.PI * (1.06f - along * 1.12f);
        return new(MathF.Cos(angle) * (neck + 2 + @out * 20), 31 + MathF.Sin(angle) * (5 + @out * 19));
    }
}
