using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>Arms with sleeves, and hands with what they hold.</summary>
internal sealed class Arms
{
    private readonly Layers layers;
    private readonly Person person;
    private readonly Outfit outfit;
    private readonly Tone metal;
    private readonly string? thing;
    private readonly string shield = "round-shield";
    private readonly float thick;
    private readonly Grip grip;
    private readonly Joints near, far;

    /// <param name="metal">Of what they hold, unless it is known to be made of something else.</param>
    /// <param name="prop">What they hold, unless their pose names something.</param>
    /// <param name="head">Where the head is.</param>
    public Arms(Layers layers, Person person, Pose pose, Outfit outfit, Tone metal, string? prop, SKMatrix head)
    {
        (this.layers, this.person, this.outfit, this.metal) = (layers, person, outfit, metal);
        thing = pose.Thing ?? prop;
        grip = pose.Grip;
        if (prop is "wooden-door" or "griffin-shield")
            shield = prop;
        thick = (person.IsWoman ? 0.84f : 1) + person.Stature.Flesh * 0.09f - (person.Age == 0 ? 0.1f : 0);
        float wide = Dress.WidthOf(person), turned = person.Turn * 5;
        var nearer = pose.Near ?? Gesture.Of(person);
        // Folded arms hold something upright in their crook.
        if (grip == Grip.Near && thing != null)
            nearer = nearer with { Hand = Hand.Fist, Axis = -72 };
        near = Place(new(-wide * 0.80f - turned, 51), nearer, head);
        var farther = pose.IsWalking && thing == null ? Pose.Swinging : pose.Far;
        far = Place(new(Dress.FarOf(person) * 0.74f, 50), farther ?? Pose.Hanging with { ElbowX = 3, WristX = -4, Depth = Depth.Behind }, head);
    }

    public void Add(Depth depth)
    {
        // What a hand holds before the body lies over the other arm.
        Joints[] both = grip == Grip.Far && far.Arm.Depth == Depth.Before ? [near, far] : [far, near];
        Joints[] arms = [.. both.Where(joints => joints.Arm.Depth == depth)];
        if (thing != null && Thing.IsBeforeBody(thing) && depth == Depth.Over)
            Thing.Add(layers, thing, far.Palm, far.Arm.Axis, person.Other == null ? near.Palm : far.Palm, metal);
        if (grip == Grip.Both && arms.Length > 0)
        {
            Array.ForEach(arms, AddSleeve);
            if (thing != null)
                Thing.Add(layers, thing, Limb.Towards(near.Palm, far.Palm, 0.5f), -90, near.Palm, metal, isLying: true);
            Array.ForEach(arms, AddHand);
            return;
        }

        foreach (var joints in both.Where(joints => joints.Arm.Depth == Depth.Around))
        {
            if (depth == Depth.Behind)
                AddSleeve(joints);
            else if (depth == Depth.Over)
                AddHand(joints);
        }

        foreach (var joints in arms)
        {
            AddSleeve(joints);
            if (thing == "swords")
                Thing.Add(layers, "sword", joints.Palm, joints.Arm.Axis, near.Palm, metal);
            else if (joints == (grip == Grip.Near ? near : far) && thing != null && !Thing.IsBeforeBody(thing))
                Thing.Add(layers, thing == "shield" ? "sword" : thing, joints.Palm, joints.Arm.Axis, near.Palm, metal);
            if (joints == near && person.Other is { } other)
                Thing.Add(layers, other, joints.Palm, joints.Arm.Axis, near.Palm, metal);
            if (joints == near && thing == "shield")
                Thing.Add(layers, "shield", joints.Palm, 0, near.Palm, metal, shield);
            else
                AddHand(joints);
        }
    }

    private Joints Place(SKPoint shoulder, Arm arm, SKMatrix head)
    {
        float size = person.Age == 0 ? 0.86f : 1;
        var elbow = new SKPoint(shoulder.X + arm.ElbowX * size, shoulder.Y + arm.ElbowY * size);
        var wrist = arm.On switch
        {
            On.Head => head.MapPoint(arm.WristX, arm.WristY),
            On.Body => new(arm.WristX, arm.WristY),
            _ => new(shoulder.X + arm.WristX * size, shoulder.Y + arm.WristY * size),
        };
        return new(arm, shoulder, elbow, wrist, Limb.From(wrist, Limb.Direction(elbow, wrist), 8 * thick));
    }

    private void AddSleeve(Joints joints) =>
        new Sleeve(layers, person, outfit, thick, joints.Shoulder, joints.Elbow, joints.Wrist,
            joints.Arm.Depth is Depth.Before or Depth.Over).Add(isNear: joints == near);

    private void AddHand(Joints joints)
    {
        var (arm, _, elbow, wrist, palm) = joints;
        if (arm.Hand == Hand.None)
            return;
        // Whoever hides their face under a helmet wears gauntlets.
        var skin = Headgear.HidesFace(person.Hat) ? Palette.Iron : PaintedHand.Tan(person.Skin);
        float size = (person.IsWoman ? 0.67f : 0.8f) + thick * 0.56f;
        SKPoint? forearm = Sleeve.IsBare(person) ? Limb.From(wrist, Limb.Direction(wrist, elbow), 5) : null;
        new PaintedHand(layers, wrist, palm, arm.Axis, size, skin, forearm).Add(arm.Hand, Limb.Direction(elbow, wrist));
    }

    private sealed record Joints(Arm Arm, SKPoint Shoulder, SKPoint Elbow, SKPoint Wrist, SKPoint Palm);
}
