using Artwork.Pictures.Beasts;
using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>Someone of the cast, painted as the figures of beasts and things are.</summary>
internal sealed class PaintedPerson : LayeredFigure
{
    private readonly Head head;
    private readonly SKMatrix pose, stance;

    /// <summary>The hands that may lie over the face, and what is in them.</summary>
    private readonly Range hands;

    /// <summary>What lies on the forehead.</summary>
    private readonly Range hat;

    /// <summary>Of the horse that they ride, if any.</summary>
    private readonly SKColor? coat;

    /// <param name="area">Their foot stands on its lower edge. The shoulders of a bust may reach beyond its sides.</param>
    /// <param name="prop">What they hold, if their pose has a free hand.</param>
    /// <param name="metal">What it is made of, unless its materials are known.</param>
    public PaintedPerson(
        Person person, SKRect area, Tone own, Extent extent, string? prop = null, Tone? metal = null, bool looksLeft = false) : base(own)
    {
        head = new Head(person);
        bool isWhole = extent is not (Extent.Bust or Extent.Half);
        layers.IsFramed = extent is Extent.Half or Extent.Thighs or Extent.Filling;
        // What goes with a high red collar is nearly black.
        var cloth = person.Has("collar") ? own.Base.Mix(SKColor.Parse("1E1230"), 0.72f) : person.IsAngel ? SKColor.Parse("F2ECF6") : own.Base;
        var outfit = Outfit.Of(person, cloth);
        float lean = LeanOf(person);
        coat = extent == Extent.Bust ? null : Thing.CoatOf(person.Pose?.Thing);
        var neck = PlaceOfHead(person, lean, isSmall: isWhole);
        stance = SKMatrix.CreateScale(looksLeft ? -1 : 1, 1);
        var upright = stance.PreConcat(SKMatrix.CreateRotationDegrees(lean, 0, extent == Extent.Bust ? 60 : 104));
        // The shoulder of a raised arm goes up, and the hips tilt against it.
        float slope = SlopeOf(person);
        var body = upright.PreConcat(SKMatrix.CreateSkew(0, slope));
        if (coat != null)
            body = body.PreConcat(Mount.Seat);
        pose = body.PreConcat(neck);
        layers.Place = stance;
        if (person.Has("oaken") && extent != Extent.Bust)
            layers.AddPlace(Support.AddOak);
        if (person.Has("throne"))
            Prowler.Add(layers);
        if (person.Has("gate") && extent == Extent.Filling)
            Support.AddGate(layers);
        if (person.Has("stairs") && isWhole)
            Support.AddStairs(layers, outfit);
        if (person.IsAngel)
            Wings.AddFeathers(layers, new(-2, 56), isWhole ? 1.55f : 0.98f, cloth, Palette.Gold.Mix(SKColors.White, 0.4f), spread: 36);
        else if (person.Has("wings"))
            Wings.AddFeathers(layers, new(-2, 56), 0.98f, cloth, cloth.Mix(SKColors.White, 0.5f));
        layers.Place = body;
        if (extent != Extent.Bust)
        {
            Mantle.AddBehind(layers, person, outfit);
            Dress.AddCape(layers, person, outfit, isWhole);
        }

        layers.Place = pose;
        Headgear.AddBehind(layers, person, cloth);
        bool hasFace = !Headgear.HidesFace(person.Hat);
        if (hasFace)
            Hair.AddBehind(layers, person);
        layers.Place = stance;
        if (extent == Extent.Half && Tails.Replace(person))
            Tails.AddBehind(layers, person, cloth);
        var arms = extent == Extent.Bust ? null : new Arms(layers, person, person.Pose ?? Pose.IdleOf(person), outfit, metal ?? own, prop, neck);
        layers.Place = body;
        arms?.Add(Depth.Behind);
        layers.Place = stance;
        if (isWhole && coat is { } horse)
        {
            Mount.Add(layers, horse, cloth);
            if (person.Has("unfinished"))
                Mount.AddSketch(layers);
        }
        else if (isWhole)
        {
            Legs.Add(layers, person, outfit);
        }

        layers.Place = body;
        Dress.Add(layers, person, outfit, extent);
        layers.Place = coat == null ? upright.PreConcat(SKMatrix.CreateSkew(0, -slope)) : body;
        if (extent != Extent.Bust)
            Dress.AddBelt(layers, person, outfit, isWhole && coat == null);
        layers.Place = body;
        arms?.Add(Depth.Before);
        Mantle.AddBefore(layers, person);
        if (person.Has("finish") && extent == Extent.Filling)
            Foreground.AddTape(layers);
        if (person.Has("throne"))
            Prowler.AddBelt(layers);
        layers.Place = pose;
        if (hasFace)
        {
            head.AddFace(layers);
            Hair.AddBeard(layers, person, head);
            Hair.AddBefore(layers, person, head);
        }

        int first = layers.Count;
        Headgear.AddBefore(layers, person, head, cloth, own);
        hat = first..layers.Count;
        layers.Place = body;
        first = layers.Count;
        arms?.Add(Depth.Over);
        hands = first..layers.Count;
        layers.Place = stance;
        if (isWhole && coat is { } shoulder)
            Mount.AddBefore(layers, person, shoulder, cloth);
        // What is over a head is above a small card's plate, too.
        if (extent == Extent.Filling || extent == Extent.Half && person.Has("missed"))
            Foreground.Add(layers, person);
        Fit(person, area, extent);
    }

    protected override float Softness => 1;

    protected override void DrawFeatures(SKCanvas canvas)
    {
        if (coat is { } horse)
        {
            canvas.Save();
            canvas.Concat(in stance);
            Mount.DrawFeatures(canvas, horse);
            canvas.Restore();
        }

        var face = pose.MapRect(new SKRect(-14, -10, 18, 24));
        bool isCovered = layers.Reach(hands, face);
        if (isCovered)
            canvas.SaveLayer(SKRect.Inflate(face, 30, 30), null);
        canvas.Save();
        canvas.Concat(in pose);
        head.DrawFeatures(canvas, UncoverHat);
        canvas.Restore();
        if (!isCovered)
            return;
        layers.Uncover(canvas, hands);
        canvas.Restore();
    }

    private void UncoverHat(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Concat(pose.Invert());
        layers.Uncover(canvas, hat);
        canvas.Restore();
    }

    /// <summary>Stands them on the foot of the area, as large as it allows.</summary>
    private void Fit(Person person, SKRect area, Extent extent)
    {
        SKRect all = layers.Bounds, whole = layers.IsFramed ? layers.Core : all;
        float foot = FootOf(person, extent, whole, area);
        float height = foot - whole.Top, middle = extent == Extent.Bust ? 0 : whole.MidX;
        float scale = extent == Extent.Bust ? area.Height / height : MathF.Min(area.Height / height, area.Width * 1.04f / whole.Width);
        float side = extent == Extent.Bust ? height * 1.18f : MathF.Max(height, whole.Width) + 6, above = 0;
        if (all != whole && layers.IsFramed)
        {
            // What is loose reaches up to the frame.
            above = MathF.Max(height * 0.13f, MathF.Min(whole.Top - all.Top, area.Bottom / scale - height));
            side = MathF.Max(height + above, 2 * MathF.Max(middle - all.Left, all.Right - middle)) + 6;
        }

        Stand(area, SKRect.Create(whole.Left, whole.Top, whole.Width, height), middle, scale, side, above);
    }

    /// <summary>Where the picture ends below.</summary>
    /// <param name="whole">All that was painted.</param>
    private float FootOf(Person person, Extent extent, SKRect whole, SKRect area) => extent switch
    {
        Extent.Whole => coat == null ? Legs.Foot : Mount.Foot,
        Extent.Thighs => Legs.Thigh,
        Extent.Filling => Math.Clamp(
            whole.Top + area.Height * whole.Width / (area.Width * 1.04f),
            coat != null ? Mount.Foot : Foreground.Has(person) ? Legs.Thigh : Legs.Hip,
            coat != null ? Mount.Foot : Tails.Replace(person) ? Legs.Foot : Legs.Knee),
        Extent.Half => person.Has("close") ? Dress.Chest : Dress.Waist,
        // Under a tall hat less is seen of the chest.
        _ => Math.Clamp(whole.Top + 106, 48, Dress.Foot),
    };

    /// <summary>On the body: raised or bowed by their mood, longer or wider by the shape of their face.</summary>
    /// <param name="isSmall">As it is on a whole body.</param>
    private static SKMatrix PlaceOfHead(Person person, float lean, bool isSmall)
    {
        float side = person.Taste % 2 == 0 ? -1 : 1;
        float usual = person.Taste % 3 * 2 - 2 + person.Mood switch
        {
            "stern" => 3,
            "sly" => -7,
            "singing" => -6,
            "dreamy" => 7,
            "worried" => 5,
            "merry" => 6 * side,
            _ => 4 * side,
        };
        float nod = person.Has("bowing") ? 36 : person.Has("up") ? -12 : usual;
        float large = (person.Age == 0 ? 1.18f : 1.12f) * (isSmall ? 0.9f : 1);
        var (wide, high) = person.Face switch
        {
            "round" => (1.09f, 0.95f),
            "narrow" => (0.91f, 1.06f),
            "square" => (1.06f, 0.99f),
            "heart" => (1.02f, 0.97f),
            _ => (0.98f, 1.02f),
        };
        // Whoever sits on a horse draws their head in.
        var place = Thing.CoatOf(person.Pose?.Thing) != null ? SKMatrix.CreateTranslation(1, 3)
            : person.Has("bent") ? SKMatrix.CreateTranslation(8, 8)
            : SKMatrix.CreateTranslation(0, -person.Stature.Neck);
        return place.PreConcat(SKMatrix.CreateRotationDegrees(nod - lean, 0, 24)).PreConcat(SKMatrix.CreateScale(wide * large, high * large, 0, 26));
    }

    /// <summary>How far their body leans to the right, in degrees. Nobody stands as straight as a post, except on a throne or a horse.</summary>
    private static float LeanOf(Person person)
    {
        if (person.Has("throne") || Thing.CoatOf(person.Pose?.Thing) != null)
            return 0;
        if (person.Pose is { Lean: > 0 } pose)
            return pose.Lean;
        if (person.Has("bowing"))
            return 22;
        return person.Mood switch { "stern" or "worried" => -4, "sly" => 8, _ => person.Taste % 2 == 0 ? 7 : -6 };
    }

    /// <summary>How much higher the farther shoulder is, as a share of their distance.</summary>
    private static float SlopeOf(Person person)
    {
        if (person.Has("throne") || person.Pose?.Thing != null || person.Pose?.Grip == Grip.Both)
            return 0;
        float lift = (person.Pose?.Far?.WristY ?? 60) - (person.Pose?.Near ?? Gesture.Of(person)).WristY;
        return Math.Clamp(lift / 500, -0.09f, 0.09f);
    }
}
