using Artwork.Pictures.Beasts;
using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>Someone of the cast, painted as the figures of beasts and things are.</summary>
internal sealed class PaintedPerson : LayeredFigure
{
    private readonly Head head;
    private readonly SKMatrix pose;

    /// <param name="area">Their foot stands on its lower edge. The shoulders of a bust may reach beyond its sides.</param>
    /// <param name="prop">What they hold, if their pose has a free hand.</param>
    /// <param name="metal">Of which it is, unless its materials are known.</param>
    public PaintedPerson(Person person, SKRect area, Tone own, Extent extent, string? prop = null, Tone? metal = null, bool looksLeft = false) : base(own)
    {
        head = new Head(person);
        // What goes with a high red collar is nearly black.
        var cloth = person.Has("collar") ? own.Base.Mix(SKColor.Parse("1E1230"), 0.72f) : own.Base;
        float large = person.Age == 0 ? 1.06f : 1;
        var stance = SKMatrix.CreateScale(looksLeft ? -1 : 1, 1);
        pose = stance.PreConcat(SKMatrix.CreateRotationDegrees(person.Mood switch { "stern" => 0, "sly" or "singing" => -5, _ => 3 }, 0, 24)).PreConcat(SKMatrix.CreateScale(large, large, 0, 26));
        layers.Place = stance;
        if (person.Has("throne"))
            Mount.AddThrone(layers);
        if (person.Has("wings"))
            Wings.AddFeathers(layers, new(-2, 56), 0.98f, cloth, cloth.Mix(SKColors.White, 0.5f));
        layers.Place = pose;
        Headgear.AddBehind(layers, person, cloth);
        bool hasFace = !Headgear.HidesFace(person.Hat);
        if (hasFace)
            Hair.AddBehind(layers, person);
        layers.Place = stance;
        if (extent == Extent.Half && Tails.Replace(person))
            Tails.AddBehind(layers, person, cloth);
        var arms = extent == Extent.Bust ? null : new Arms(layers, person, person.Pose ?? Pose.Idle, cloth, metal ?? own, prop);
        arms?.Add(inFront: false);
        var coat = extent == Extent.Whole ? Thing.CoatOf(person.Pose?.Thing) : null;
        if (coat is { } horse)
            Mount.Add(layers, horse, cloth);
        else if (extent == Extent.Whole)
            Legs.Add(layers, person, cloth);
        Dress.Add(layers, person, cloth, extent == Extent.Bust);
        if (extent == Extent.Whole)
            Dress.AddBelt(layers, person);
        layers.Place = pose;
        if (hasFace)
        {
            head.AddFace(layers);
            Hair.AddBeard(layers, person, head);
            Hair.AddBefore(layers, person, head);
        }

        Headgear.AddBefore(layers, person, head, cloth, own);
        layers.Place = stance;
        arms?.Add(inFront: true);
        if (coat is { } shoulder)
            Mount.AddBefore(layers, person, shoulder, cloth);

        var whole = layers.Bounds;
        // Under a tall hat less is seen of the chest.
        float foot = extent switch { Extent.Whole => Legs.Foot, Extent.Half => Dress.Waist, _ => Math.Clamp(whole.Top + 106, 48, Dress.Foot) };
        float height = foot - whole.Top, middle = extent == Extent.Bust ? 0 : whole.MidX;
        float scale = extent == Extent.Bust ? area.Height / height : MathF.Min(area.Height / height, area.Width * 1.04f / whole.Width);
        float side = extent == Extent.Bust ? height * 1.18f : MathF.Max(height, whole.Width) + 6;
        Stand(area, SKRect.Create(whole.Left, whole.Top, whole.Width, height), middle, scale, side);
    }

    protected override void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in pose);
        head.DrawFeatures(canvas);
    }
}
