using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>An arm down to the wrist and what covers it, a method for each. It goes with the <see cref="Garment"/>.</summary>
/// <param name="thick">How strong the arm is; 1 is usual.</param>
/// <param name="isInFront">Of the body: there it passes into the shoulder without a line.</param>
internal sealed class Sleeve(Layers layers, Person person, Outfit outfit, float thick, SKPoint shoulder, SKPoint elbow, SKPoint wrist, bool isInFront)
{
    private readonly SKColor cloth = outfit.Cloth, second = outfit.Second, trim = outfit.Trim, skin = PaintedHand.Tan(person.Skin);
    private readonly SKPoint? joint = isInFront ? new(shoulder.X + (shoulder.X < 0 ? 8 : -8), shoulder.Y - 8) : null;
    private readonly float ahead = Limb.Direction(elbow, wrist);

    /// <param name="isNear">Whether it is the nearer arm, over whose shoulder armour has plates.</param>
    public void Add(bool isNear)
    {
        switch (person.Dress)
        {
            case "apron":
                AddRolled();
                break;
            case "vest":
                AddBare(joint);
                break;
            case "stripes":
                AddBare(joint);
                AddCuff(shoulder, elbow, 0.55f, 10, 2.4f, Gold);
                AddCuff(elbow, wrist, 0.88f, 6.6f, 3, Gold);
                break;
            case "armour":
                AddPlates();
                if (isNear || isInFront)
                    Garment.AddPauldron(layers, shoulder + new SKPoint(0, -1), cloth, Dress.WidthOf(person) / 45);
                break;
            case "robe" or "cloak":
                AddWide();
                break;
            case "ruff":
                AddPuffed();
                break;
            case "coat" or "fur":
                AddFitted();
                AddTurnedCuff(person.Dress == "fur" ? Pelt : second);
                break;
            default:
                AddFitted();
                AddBand(elbow, wrist, 0.84f, 5, second, trim);
                AddCuff(elbow, wrist, 1.02f, 6.6f, 2.6f, Linen);
                break;
        }
    }

    /// <summary>Whether the forearm is seen, and passes into the hand.</summary>
    public static bool IsBare(Person person) =>
        person.Dress is "apron" or "robe" or "cloak" && !person.Has("bone") && !Headgear.HidesFace(person.Hat);

    private void AddBare(SKPoint? joint)
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 12.6f * thick, 12 * thick, 8.4f * thick, 10.6f * thick, 5.8f * thick), skin, joint: joint);
        layers.Fold((Limb.From(elbow, Inwards, 8 * thick), elbow, Limb.Towards(elbow, wrist, 0.3f), 2));
    }

    /// <summary>Linen that is rolled up to the elbow.</summary>
    private void AddRolled()
    {
        AddBare(null);
        SKPoint Up(float share, float x = 0) => Limb.Towards(elbow, shoulder, share) + new SKPoint(x, 0);
        layers.Add(Limb.Arm(shoulder, Up(0.45f), Up(0.04f), 14 * thick, 13.5f * thick, 13 * thick, 12.5f * thick, 11 * thick), Linen, joint: joint);
        layers.Fold((Up(0, -8), Up(0.3f), Up(0.8f), 4), (Up(0, 8), Up(0.3f, 5), Up(0.6f, 6), 3));
        AddCuff(shoulder, elbow, 0.9f, 11.5f, 3.4f, Linen);
        AddCuff(shoulder, elbow, 1.02f, 11, 2.8f, Linen.Mix(Shade, 0.1f));
    }

    /// <summary>Mail, and plates on elbow and forearm.</summary>
    private void AddPlates()
    {
        layers.Add(Limb.Arm(shoulder, elbow, Limb.Towards(elbow, wrist, 0.4f), 13 * thick, 11.5f * thick, 10 * thick, 9 * thick, 8 * thick), Mail);
        layers.Weave(Steel.Fade(0.7f), 4.5f);
        layers.Add(Limb.Along((Limb.Towards(elbow, wrist, 0.22f), 10.6f * thick), (Limb.Towards(elbow, wrist, 0.9f), 6.8f * thick)), Steel);
        layers.Polish();
        // The cuff of a gauntlet, which opens towards the elbow.
        SKPoint open = Limb.Towards(elbow, wrist, 0.56f), end = Limb.Towards(elbow, wrist, 1.02f);
        SKPoint
            a = Limb.From(open, ahead - 90, 12.4f * thick), b = Limb.From(end, ahead - 90, 7.6f * thick),
            c = Limb.From(end, ahead + 90, 7.6f * thick), d = Limb.From(open, ahead + 90, 12.4f * thick);
        layers.Add(Curves.Closed(a, a, b, b, c, c, d, d, Limb.From(open, ahead + 180, 3)), Steel.Mix(SKColors.White, 0.12f));
        layers.Polish(0.8f);
        layers.Trim(Curves.Open(a, Limb.From(open, ahead, 0.6f), d), 2.2f, Gold);
        layers.Add(Curves.Oval(elbow, 10.5f * thick, 10.5f * thick), Steel);
        layers.Polish();
        layers.Add(Curves.Oval(elbow, 3.4f * thick, 3.4f * thick), Gold, 0.8f);
    }

    /// <summary>The forearm comes out of it, and its lining is seen below that.</summary>
    private void AddWide()
    {
        // Around a level forearm it hangs down, and lies close on top.
        float level = MathF.Abs(MathF.Cos(ahead * MathF.PI / 180)), half = (12 - 3.4f * level) * thick, drop = 15 * level;
        var hem = Limb.Towards(elbow, wrist, 0.62f);
        SKPoint upper = Limb.From(hem, ahead - 90, half), lower = Limb.From(hem, ahead + 90, half);
        if (upper.Y > lower.Y)
            (upper, lower) = (lower, upper);
        lower.Y += drop;
        layers.Add(Curves.Closed(
            upper, upper, Limb.From(Limb.Towards(upper, lower, 0.3f), ahead, 4),
            Limb.From(Limb.Towards(upper, lower, 0.8f), ahead, 4), lower, lower, Limb.From(hem, ahead + 180, 9)), second.Mix(Shade, 0.55f));
        layers.Add(Limb.Along((elbow, 8 * thick), (hem, 7.4f * thick), (wrist, 5.6f * thick)), IsBare(person) ? skin : second);
        if (!IsBare(person))
            AddCuff(elbow, wrist, 0.97f, 6.8f, 2.2f, trim);
        layers.Add(Limb.Arm(shoulder, elbow, hem, 14 * thick, 13 * thick, 11.5f * thick, half, half, drop), cloth, joint: joint);
        AddFolds();
        layers.Trim(Curves.Open(Limb.From(upper, ahead - 180, 1.8f), Limb.From(lower, ahead - 180, 1.8f)), 4.2f, trim, second);
    }

    /// <summary>Full above the elbow, narrow below it, with lace at the wrist.</summary>
    private void AddPuffed()
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 12 * thick, 11 * thick, 9.4f * thick, 8.8f * thick, 6.4f * thick), second);
        layers.Weave(trim.Fade(0.5f), 7);
        AddFolds();
        var end = Limb.Towards(shoulder, elbow, 0.74f);
        float down = Limb.Direction(shoulder, elbow);
        layers.Add(Limb.Arm(
            shoulder, Limb.Towards(shoulder, end, 0.6f), end, 16 * thick, 18 * thick, 17 * thick, 15 * thick, 10 * thick), cloth, joint: joint);
        layers.Polish(0.3f);
        foreach (float way in (ReadOnlySpan<float>)[-50, 0, 50])
            layers.Fold((Limb.From(end, down + 90 + way, 5), Limb.Towards(end, shoulder, 0.35f), Limb.From(
                Limb.Towards(end, shoulder, 0.7f), down + 90 + way, 6), 3.4f));
        AddBand(shoulder, end, 0.93f, 4, trim);
        AddCuff(elbow, wrist, 0.92f, 8.5f, 3.6f, Linen);
    }

    private void AddFitted()
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 13.6f * thick, 13.4f * thick, 10.4f * thick, 11.2f * thick, 7.4f * thick), cloth, joint: joint);
        AddFolds();
    }

    /// <summary>A broad cuff with a button, and linen below it.</summary>
    private void AddTurnedCuff(SKColor colour)
    {
        AddCuff(elbow, wrist, 1.02f, 6.6f, 2.6f, Linen);
        SKPoint from = Limb.Towards(elbow, wrist, 0.62f), button = Limb.Towards(from, wrist, 0.6f);
        SKPoint
            a = Limb.From(from, ahead - 90, 13.6f * thick), b = Limb.From(wrist, ahead - 90, 10 * thick),
            c = Limb.From(wrist, ahead + 90, 10 * thick), d = Limb.From(from, ahead + 90, 13.6f * thick);
        layers.Add(Curves.Closed(a, a, b, b, c, c, d, d), colour);
        layers.Trim(Curves.Open(a, Limb.From(from, ahead, 1.2f), d), 2, trim);
        layers.Add(Curves.Oval(button, 1.9f, 1.9f), trim, 0.7f);
    }

    /// <summary>A thick ring around the arm, as broad as its radius says.</summary>
    private void AddCuff(SKPoint from, SKPoint to, float share, float radius, float half, SKColor colour)
    {
        float across = Limb.Direction(from, to) + 90, reach = radius * thick - half * 0.6f;
        var middle = Limb.Towards(from, to, share);
        layers.Add(Limb.Along((Limb.From(middle, across, reach), half), (Limb.From(middle, across, -reach), half)), colour);
    }

    /// <summary>A band on the sleeve that was added last.</summary>
    private void AddBand(SKPoint from, SKPoint to, float share, float width, SKColor colour, SKColor? studs = null)
    {
        float along = Limb.Direction(from, to), half = 10.5f * thick;
        var middle = Limb.Towards(from, to, share);
        layers.Trim(Curves.Open(
            Limb.From(middle, along - 90, half), Limb.From(middle, along, 3), Limb.From(middle, along + 90, half)), width, colour, studs);
    }

    /// <summary>
    /// Folds in the sleeve that was added last: from the crease inside the elbow along both halves of the arm, and one from the other side.
    /// </summary>
    private void AddFolds()
    {
        float inwards = Inwards, reach = 10 * thick;
        SKPoint At(SKPoint end, float along, float inner) => Limb.From(Limb.Towards(elbow, end, along), inwards, reach * inner);
        if (SKPoint.Distance(elbow, Limb.Towards(shoulder, wrist, 0.5f)) < 8)
        {
            // A straight arm has no crease; the cloth hangs from the shoulder.
            layers.Fold(
                (At(shoulder, 0.72f, 0.9f), At(shoulder, 0.3f, 0.6f), At(wrist, 0.24f, 0.1f), 3.6f),
                (At(wrist, 0.66f, -0.9f), At(wrist, 0.3f, -0.6f), At(shoulder, 0.1f, -0.3f), 3));
            return;
        }

        layers.Fold(
            (At(elbow, 0, 1.25f), At(wrist, 0.24f, 0.25f), At(wrist, 0.74f, -0.45f), 3.6f),
            (At(elbow, 0, 1.25f), At(shoulder, 0.24f, 0.2f), At(shoulder, 0.7f, -0.5f), 3.8f),
            (At(shoulder, 0.2f, -1.15f), At(shoulder, 0.4f, -0.5f), At(shoulder, 0.84f, 0.25f), 3));
    }

    /// <summary>Where the inner side of the elbow is.</summary>
    private float Inwards => Limb.Direction(elbow, Limb.Towards(shoulder, wrist, 0.5f));
}
