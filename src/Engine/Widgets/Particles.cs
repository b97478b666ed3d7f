using System.Numerics;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>
/// Small pictures that rise from the widget's shape, fly and fade. All measures are in virtual pixels and seconds; the
/// widget's size is the area they come from.
/// </summary>
public sealed class Particles : Widget
{
    private const int Most = 500;

    private readonly List<Particle> flying = [];

    // Where they were on the window, each by itself: together they may take up the whole screen.
    private readonly List<SKRect> covers = [];
    private readonly List<SKRect> coversBefore = [];
    private DrawnBefore lastDrawn;
    private float owed;

    public string SpriteName { get; set; } = "";

    /// <summary>Where the sprite is looked up; without one among all built-in pictures.</summary>
    public Atlas? Atlas { get; set; }

    /// <summary>New ones a second.</summary>
    public float Rate { get; set; } = 10f;

    /// <summary>Sent all at once whenever it appears, as by an explosion.</summary>
    public int Burst { get; set; }

    public float Life { get; set; } = 1f;

    public float Speed { get; set; } = 60f;

    /// <summary>Where they fly, in degrees: 0 up, 90 to the left.</summary>
    public float Angle { get; set; }

    /// <summary>How far single ones stray from there, to both sides.</summary>
    public float Spread { get; set; } = 180f;

    public Vector2 Gravity { get; set; }

    public float StartSize { get; set; } = 16f;

    public float EndSize { get; set; } = 16f;

    /// <summary>Their turning, in degrees a second.</summary>
    public float Spin { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.Clear;

    /// <summary>Appears as if it had been running for a while.</summary>
    public bool StartsFull { get; set; }

    /// <summary>Off lets the present ones fly out and sends no more.</summary>
    public bool IsEmitting { get; set; } = true;

    /// <summary>How many are flying.</summary>
    public int Count => flying.Count;

    /// <summary>Lets time pass at once.</summary>
    public void Simulate(float seconds)
    {
        for (float left = seconds; left > 0; left -= Clock.NominalFrame)
            Step(MathF.Min(left, Clock.NominalFrame));
    }

    protected internal override void Enabled()
    {
        flying.Clear();
        owed = 0;
        for (int i = 0; i < Math.Min(Burst, Most); i++)
            flying.Add(Send());
        MarkChanged();
        if (StartsFull)
            Simulate(Life);
    }

    protected internal override void Frame()
    {
        if (IsEmitting || flying.Count > 0)
            Step(Clock.FrameTime);
    }

    protected internal override void Draw(Painter painter)
    {
        if (flying.Count == 0 || (Atlas ?? Pictures.Sprites).FindTexture(SpriteName) is not { } texture)
            return;
        var tint = painter.TintOf(this);
        painter.BeginSpots(texture, MathF.Max(StartSize, EndSize), ref lastDrawn);
        foreach (var particle in flying)
        {
            float age = particle.Age / particle.Life;
            painter.DrawSpot(particle.Position, SizeAt(age), particle.Turn, tint * Color.Lerp(StartColor, EndColor, age));
        }

        painter.EndSpots();
    }

    internal override SKRect FindCover(Painter painter, out bool isOnPixels)
    {
        isOnPixels = false;
        coversBefore.Clear();
        coversBefore.AddRange(covers);
        covers.Clear();
        var all = SKRect.Empty;
        foreach (var particle in flying)
        {
            var cover = painter.CoverOfSpot(particle.Position, SizeAt(particle.Age / particle.Life));
            covers.Add(cover);
            all = all.IsEmpty ? cover : SKRect.Union(all, cover);
        }

        return all;
    }

    internal override void MarkIn(ChangedArea area, SKRect before, SKRect now)
    {
        foreach (var cover in coversBefore)
            area.Add(cover);
        foreach (var cover in covers)
            area.Add(cover);
    }

    private float SizeAt(float age) => StartSize + (EndSize - StartSize) * age;

    private void Step(float seconds)
    {
        MarkChanged();
        for (int i = flying.Count - 1; i >= 0; i--)
        {
            var particle = flying[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                flying.RemoveAt(i);
                continue;
            }

            particle.Speed += Gravity * seconds;
            particle.Position += particle.Speed * seconds;
            particle.Turn += Spin * seconds;
            flying[i] = particle;
        }

        if (!IsEmitting || Life <= 0)
            return;
        owed = MathF.Min(owed + Rate * seconds, Most);
        for (; owed >= 1 && flying.Count < Most; owed--)
            flying.Add(Send());
    }

    private Particle Send()
    {
        var shape = Shape;
        var size = new Vector2(LocalScale.X, LocalScale.Y);
        var place = new Vector2(shape.Left + Dice.Shared.NextSingle() * shape.Width, shape.Bottom + Dice.Shared.NextSingle() * shape.Height);
        float angle = (Angle + (Dice.Shared.NextSingle() * 2 - 1) * Spread) * MathF.PI / 180f;
        return new Particle
        {
            Position = place * size,
            Speed = new Vector2(-MathF.Sin(angle), MathF.Cos(angle)) * Speed,
            Life = Life * (0.8f + 0.2f * Dice.Shared.NextSingle()),
            Turn = Spin == 0 ? 0 : Dice.Shared.NextSingle() * 360f,
        };
    }

    private struct Particle
    {
        public Vector2 Position;
        public Vector2 Speed;
        public float Age;
        public float Life;
        public float Turn;
    }
}
