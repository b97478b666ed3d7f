using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>What covers shoulders and chest, a method for each. The measures are those of <see cref="Head"/>.</summary>
internal sealed class Garment
{
    private readonly Layers layers;
    private readonly Person person;
    private readonly SKColor cloth;
    private readonly bool isBust;

    /// <summary>Half the width of shoulders and neck.</summary>
    private readonly float wide, neck;

    /// <summary>How much the nearer shoulder stands out.</summary>
    private readonly float near;

    /// <summary>Where the garment ends, and its neckline.</summary>
    private readonly float low, open;

    /// <summary>Its outline, up the left side and down the right one.</summary>
    private readonly SKPoint[] left, right;

    public Garment(Layers layers, Person person, SKColor cloth, bool isBust)
    {
        (this.layers, this.person, this.cloth, this.isBust) = (layers, person, cloth, isBust);
        (wide, neck, near) = (Dress.WidthOf(person), Dress.NeckOf(person), person.Turn * 4);
        (low, open) = (isBust ? 84 : 140, person.Dress is "tunic" or "apron" ? 54 : 47);
        if (isBust)
        {
            left = [new(-wide - near, 80), new(-wide - near, 51), new(-wide * 0.76f - near, 40), new(-neck - 4, 32.5f)];
            right = [new(neck + 4, 32.5f), new(wide * 0.76f, 39), new(wide - near * 0.4f, 50), new(wide - near * 0.4f, 80)];
            return;
        }

        float waist = (person.IsWoman ? 21 : 29) + person.Build * 7, hip = (person.IsWoman ? 33 : 32) + person.Build * 6;
        left = [new(-hip - 3, 142), new(-hip - 3, 118), new(-waist, 94), new(-wide * 0.80f, 70), new(-wide * 0.92f - near, 50), new(-wide * 0.74f - near, 39.5f), new(-neck - 4, 32.5f)];
        right = [new(neck + 4, 32.5f), new(wide * 0.74f, 39), new(wide * 0.86f, 50), new(wide * 0.78f, 70), new(waist, 94), new(hip, 118), new(hip, 142)];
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
            case "shells":
                AddShells();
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
        layers.Add(Torso(), cloth);
        layers.Cut(Curves.Open(new(-wide * 0.62f - near, 52), new(-wide * 0.56f - near, 60), new(-wide * 0.6f - near, 72)));
        layers.Cut(Curves.Open(new(wide * 0.62f, 52), new(wide * 0.56f, 60), new(wide * 0.6f, 72)));
        if (person.Dress == "apron")
        {
            layers.Add(Curves.Closed(new(-20, low), new(-19, 55), new(-17, 55), new(17, 55), new(19, 55), new(20, low)), Leather);
            layers.Add(Curves.Closed(new(-19, 58), new(-17, 36), new(-12, 35), new(-13, 58)), Leather);
            layers.Add(Curves.Closed(new(19, 58), new(17, 36), new(12, 35), new(13, 58)), Leather);
        }
        else
            AddHem(Gold);
    }

    private void AddBarrel()
    {
        layers.Add(Torso(), Linen);
        layers.Add(Curves.Closed(new(-40, low), new(-43, 84), new(-38, 50), new(-38, 50), new(0, 57), new(38, 50), new(38, 50), new(43, 84), new(40, low)), Wood);
        foreach (float x in (ReadOnlySpan<float>)[-27, -10, 9, 27])
            layers.Cut(Curves.Open(new(x * 0.95f, 56 - MathF.Abs(x) * 0.1f), new(x * 1.08f, 84), new(x, low)), 1);
        foreach (float y in (ReadOnlySpan<float>)[61, 90])
            layers.Add(Curves.Closed(new(-42, y - 4), new(0, y + 3), new(42, y - 4), new(43, y + 3), new(0, y + 10), new(-43, y + 3)), Iron);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Limb.Along((new(side * 19, 35), 3.6f), (new(side * 22, 53), 3.6f)), Leather);
    }

    private void AddRobe()
    {
        layers.Add(Torso(), cloth);
        layers.Add(Curves.Closed(new(neck + 1, 32), new(neck + 7, 34), new(2, 60), new(-8, low), new(-18, low), new(-4, 54)), Gold);
        layers.Add(Curves.Closed(new(-neck - 1, 32), new(-neck - 7, 34), new(-2, 58), new(12, low), new(22, low), new(5, 52)), Gold);
    }

    private void AddArmour()
    {
        layers.Add(Torso(), Steel);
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
    }

    private void AddCoat()
    {
        layers.Add(Torso(), cloth);
        layers.Add(Curves.Closed(new(-3, 62), new(-neck - 9, 52), new(-neck - 13, 36), new(-neck - 6, 23), new(-neck - 3, 34), new(-2, 52)), cloth.Mix(SKColors.White, 0.14f));
        layers.Add(Curves.Closed(new(3, 62), new(neck + 9, 52), new(neck + 13, 36), new(neck + 6, 23), new(neck + 3, 34), new(2, 52)), cloth.Mix(SKColors.White, 0.14f));
        layers.Cut(Curves.Open(new(0, 58), new(0, 64), new(0, 72)));
        foreach (float y in (ReadOnlySpan<float>)[59, 67])
            layers.Add(Curves.Oval(-5, y, 2, 2), Gold, 0.7f);
    }

    private void AddRuff()
    {
        layers.Add(Torso(), cloth);
        layers.Add(Curves.Closed(new(-16, 25), new(-31, 30), new(-30, 44), new(-12, 53), new(12, 53), new(30, 43), new(30, 30), new(16, 25), new(8, 34), new(-8, 34)), Linen);
        for (int i = -5; i <= 5; i++)
            layers.Cut(Curves.Open(new(i * 2.3f, 37.5f - i * i * 0.2f), new(i * 4.9f, 48 - i * i * 0.46f)), 0.9f);
    }

    private void AddShells()
    {
        layers.Add(Torso(), person.Skin, 0);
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
    }

    private void AddVest()
    {
        layers.Add(Torso(), person.Skin, 0);
        layers.Dent(Curves.Closed(new(-1.4f, 50), new(1.4f, 50), new(2, 140), new(-2, 140)), 0.7f);
        layers.Dent(Curves.Closed(new(-22, 72), new(0, 76), new(22, 72), new(20, 77), new(0, 80), new(-20, 77)), 0.7f);
        layers.Add(Curves.Closed([.. left, new(-neck - 6, 34), new(-20, 50), new(-21, 80), new(-24, low)]), cloth);
        layers.Add(Curves.Closed([.. right, new(25, low), new(22, 80), new(20, 50), new(neck + 6, 34)]), cloth);
        layers.Cut(Curves.Open(new(-neck - 6, 35), new(-19, 50), new(-20, 80), new(-23, low)), 2.2f, Gold);
        layers.Cut(Curves.Open(new(neck + 6, 35), new(19, 50), new(21, 80), new(24, low)), 2.2f, Gold);
    }

    private void AddFur()
    {
        layers.Add(Torso(), cloth);
        layers.Add(FurCollar(), SKColor.Parse("E0CDB2"));
        for (int i = 1; i < 8; i++)
            layers.Cut(Curves.Open(FurAt(i / 8f, 0.55f), FurAt(i / 8f + 0.02f, 0.8f)), 0.9f);
    }

    private void AddScarf()
    {
        layers.Add(Torso(), cloth);
        layers.Add(Curves.Closed(new(-16, 42), new(-4, 42), new(-5, 62), new(-9, 75), new(-20, 72), new(-19, 58)), Red);
        layers.Add(Curves.Closed(new(-neck - 8, 28), new(0, 38), new(neck + 8, 28), new(neck + 11, 40), new(0, 52), new(-neck - 11, 41)), Red);
    }

    private void AddJacket()
    {
        layers.Add(Torso(), Linen.Mix(Leather, 0.35f));
        layers.Add(Curves.Closed([.. left, new(-neck - 6, 34), new(-8, 44), new(-13, 60), new(-20, low)]), cloth);
        layers.Add(Curves.Closed([.. right, new(20, low), new(13, 60), new(7, 44), new(neck + 6, 34)]), cloth);
        layers.Cut(Curves.Open(new(-28, 46), new(-30, 58), new(-26, 74)));
        layers.Cut(Curves.Open(new(28, 46), new(31, 58), new(27, 74)));
        layers.Add(Curves.Oval(0, 45, 5, 5), Gold);
    }

    private SKPath Torso() => Curves.Closed([.. left, new(-neck - 1, 37), new(-3, open), new(3, open), new(neck + 1, 37), .. right]);

    private void AddHem(SKColor colour)
    {
        SKPoint[] line = [new(-neck - 3, 34), new(-neck + 1, 41), new(0, open + 2.5f), new(neck - 1, 41), new(neck + 3, 34)];
        layers.Cut(Curves.Open(line), 4.4f);
        layers.Cut(Curves.Open(line), 2.6f, colour);
    }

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
