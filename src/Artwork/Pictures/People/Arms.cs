using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>Arms with sleeves, and hands with what they hold.</summary>
internal sealed class Arms
{
    private readonly Layers layers;
    private readonly Person person;
    private readonly SKColor cloth;
    private readonly Tone metal;
    private readonly string? thing;
    private readonly string shield = "round-shield";
    private readonly float thick;
    private readonly Joints near, far;

    /// <param name="metal">Of what they hold, unless it is known to be made of something else.</param>
    /// <param name="prop">What they hold, unless their pose says it.</param>
    public Arms(Layers layers, Person person, Pose pose, SKColor cloth, Tone metal, string? prop)
    {
        (this.layers, this.person, this.cloth, this.metal) = (layers, person, cloth, metal);
        thing = pose.Thing ?? prop;
        if (prop is "wooden-door" or "griffin-shield")
            shield = prop;
        thick = (person.IsWoman ? 0.84f : 1) + person.Build * 0.09f - (person.Age == 0 ? 0.1f : 0);
        float wide = Dress.WidthOf(person), turned = person.Turn * 4;
        near = Place(new(-wide * 0.80f - turned, 51), pose.Near ?? Pose.Hanging);
        far = Place(new(wide * 0.74f, 50), pose.Far ?? Pose.Hanging with { ElbowX = 3, WristX = -4, IsInFront = false });
    }

    public void Add(bool inFront)
    {
        if (inFront && thing is not null && Thing.IsBeforeBody(thing))
            Thing.Add(layers, thing, far.Palm, far.Arm.Axis, near.Palm, metal);
        foreach (var joints in (Joints[])[far, near])
        {
            if (joints.Arm.IsInFront != inFront)
                continue;
            AddSleeve(joints);
            if (thing == "swords")
                Thing.Add(layers, "sword", joints.Palm, joints.Arm.Axis, near.Palm, metal);
            else if (joints == far && thing is not null && !Thing.IsBeforeBody(thing))
                Thing.Add(layers, thing == "shield" ? "sword" : thing, joints.Palm, joints.Arm.Axis, near.Palm, metal);
            if (joints == near && thing == "shield")
                Thing.Add(layers, "shield", joints.Palm, 0, near.Palm, metal, shield);
            else
                AddHand(joints);
        }
    }

    private Joints Place(SKPoint shoulder, Arm arm)
    {
        float size = person.Age == 0 ? 0.86f : 1;
        SKPoint elbow = new(shoulder.X + arm.ElbowX * size, shoulder.Y + arm.ElbowY * size), wrist = new(shoulder.X + arm.WristX * size, shoulder.Y + arm.WristY * size);
        return new(arm, shoulder, elbow, wrist, Limb.From(wrist, Limb.Direction(elbow, wrist), 8 * thick));
    }

    private void AddSleeve(Joints joints)
    {
        var (_, shoulder, elbow, wrist, _) = joints;
        switch (person.Dress)
        {
            case "apron":
                layers.Add(Limb.Along((elbow, 8 * thick), (Limb.Towards(elbow, wrist, 0.35f), 8.4f * thick), (wrist, 5.2f * thick)), person.Skin);
                layers.Add(Limb.Along((shoulder, 13 * thick), (Limb.Towards(shoulder, elbow, 0.5f), 11.5f * thick), (Limb.Towards(shoulder, elbow, 0.97f), 10.5f * thick)), Linen);
                AddCuff(shoulder, elbow, 0.98f, 10.5f, Linen);
                break;
            case "shells" or "vest":
                layers.Add(Limb.Along((shoulder, 11.5f * thick), (Limb.Towards(shoulder, elbow, 0.5f), 9.6f * thick), (elbow, 8 * thick), (Limb.Towards(elbow, wrist, 0.35f), 8 * thick), (wrist, 5.2f * thick)), person.Skin);
                AddFold(shoulder, elbow, wrist);
                AddCuff(shoulder, elbow, 0.62f, 9, Gold);
                AddCuff(elbow, wrist, 0.9f, 6.4f, Gold);
                break;
            case "armour":
                layers.Add(Limb.Along((elbow, 8.6f * thick), (Limb.Towards(elbow, wrist, 0.4f), 9 * thick), (wrist, 7 * thick)), Steel);
                layers.Add(Limb.Along((shoulder, 12 * thick), (elbow, 9.4f * thick)), Mail);
                layers.Add(Curves.Oval(elbow.X, elbow.Y, 10 * thick, 10 * thick), Steel);
                if (joints == near)
                    layers.Add(Curves.Closed(new(shoulder.X - 18, shoulder.Y + 12), new(shoulder.X - 17, shoulder.Y - 8), new(shoulder.X, shoulder.Y - 17), new(shoulder.X + 17, shoulder.Y - 9), new(shoulder.X + 18, shoulder.Y + 8), new(shoulder.X, shoulder.Y + 5)), cloth);
                AddCuff(elbow, wrist, 0.92f, 8, Gold);
                break;
            case "robe" or "cloak":
                layers.Add(Limb.Along((shoulder, 13 * thick), (elbow, 11 * thick), (wrist, 9.5f * thick)), cloth);
                AddFold(shoulder, elbow, wrist);
                AddCuff(elbow, wrist, 0.97f, 10, Gold);
                break;
            default:
                layers.Add(Limb.Along((shoulder, 12.5f * thick), (Limb.Towards(shoulder, elbow, 0.5f), 10.6f * thick), (elbow, 9 * thick), (Limb.Towards(elbow, wrist, 0.35f), 8.8f * thick), (wrist, 6.4f * thick)), cloth);
                AddFold(shoulder, elbow, wrist);
                AddCuff(elbow, wrist, 0.93f, 7, cloth.Mix(SKColors.White, 0.25f));
                break;
        }
    }

    private void AddCuff(SKPoint from, SKPoint to, float share, float radius, SKColor colour)
    {
        float across = Limb.Direction(from, to) + 90;
        var middle = Limb.Towards(from, to, share);
        layers.Add(Limb.Along((Limb.From(middle, across, radius * thick * 0.75f), 2.8f), (Limb.From(middle, across, -radius * thick * 0.75f), 2.8f)), colour);
    }

    /// <summary>The creases at the inner side of an elbow.</summary>
    private void AddFold(SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        float inwards = Limb.Direction(elbow, Limb.Towards(shoulder, wrist, 0.5f));
        layers.Cut(Curves.Open(Limb.From(elbow, inwards, 8.5f * thick), Limb.From(elbow, inwards + 12, 3 * thick), Limb.From(elbow, inwards + 60, 1)), 0.9f);
        layers.Cut(Curves.Open(Limb.From(elbow, inwards - 30, 8 * thick), Limb.From(elbow, inwards - 42, 4 * thick)), 0.9f);
    }

    private void AddHand(Joints joints)
    {
        var (arm, _, elbow, wrist, palm) = joints;
        float size = 0.55f + thick * 0.5f;
        var skin = person.Skin;
        var root = Limb.Towards(wrist, palm, 0.45f);
        switch (arm.Hand)
        {
            case Hand.Open:
                AddFinger(Limb.From(palm, arm.Axis - 62, 4), arm.Axis - 48, 9, 2.7f);
                layers.Add(Limb.Along((root, 5 * size), (palm, 7 * size)), skin);
                foreach (var (turn, length) in (ReadOnlySpan<(float, float)>)[(-21, 12), (-7, 14), (7, 13.4f), (21, 11)])
                    AddFinger(Limb.From(palm, arm.Axis + turn * 2.1f, 5), arm.Axis + turn, length, 2.35f);
                layers.Add(Limb.Along((root, 4.6f * size), (palm, 6 * size)), skin, 0);
                break;
            case Hand.Flat:
                var tip = Limb.From(palm, arm.Axis, 13 * size);
                layers.Add(Limb.Along((root, 4.6f * size), (palm, 5.2f * size), (tip, 2.6f * size)), skin);
                layers.Cut(Curves.Open(Limb.From(palm, arm.Axis + 20, 5 * size), Limb.From(tip, arm.Axis + 60, 0.6f)), 0.8f);
                AddFinger(Limb.From(palm, arm.Axis - 120, 3), arm.Axis - 38, 8, 2.5f);
                break;
            default:
                // Fingers lie side by side along what they hold, the thumb over them.
                float ahead = Limb.Direction(elbow, wrist);
                layers.Add(Limb.Along((root, 5.2f * size), (palm, 7.2f * size)), skin);
                float across = MathF.Cos((arm.Axis + 90 - ahead) * MathF.PI / 180) >= 0 ? arm.Axis + 90 : arm.Axis - 90;
                for (int i = 0; i < 4; i++)
                {
                    var knuckle = Limb.From(palm, arm.Axis, (5.4f - i * 3.7f) * size);
                    layers.Add(Limb.Along((Limb.From(knuckle, across, 4.6f * size), 2.35f * size), (Limb.From(knuckle, across, -2.5f * size), 2.3f * size)), skin, 0.75f);
                }

                var thumb = Limb.From(Limb.From(palm, arm.Axis, 1.5f * size), across, -5 * size);
                layers.Add(Limb.Along((thumb, 3 * size), (Limb.From(Limb.From(palm, arm.Axis, 6.6f * size), across, 1.5f * size), 2.5f * size)), skin, 0.75f);
                break;
        }

        void AddFinger(SKPoint from, float direction, float length, float radius) =>
            layers.Add(Limb.Along((from, radius * size), (Limb.From(from, direction, length * size), radius * 0.85f * size)), skin, 0.75f);
    }

    private sealed record Joints(Arm Arm, SKPoint Shoulder, SKPoint Elbow, SKPoint Wrist, SKPoint Palm);
}
