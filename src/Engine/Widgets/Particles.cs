using System.Numerics;

namespace Engine.Widgets;

/// <summary>
/// Small pictures that rise from the widget's shape, fly and fade. All measures are in virtual pixels and seconds; the
/// widget's size is the area they come from.
/// </summary>
public class Particles : Widget
{
    public string SpriteName { get; set; } = "";

    public Atlas? Atlas { get; set; }

    /// <summary>New ones a second.</summary>
    public float Rate { get; set; } = 10f;

    public float Life { get; set; } = 1f;

    public float Speed { get; set; } = 60f;

    /// <summary>Where they fly, in degrees: 0 up, 90 to the left.</summary>
    public float Angle { get; set; }

    /// <summary>How far single ones leave that way, to both sides.</summary>
    public float Spread { get; set; } = 180f;

    public Vector2 Gravity { get; set; }

    public float StartSize { get; set; } = 16f;

    public float EndSize { get; set; } = 16f;

    /// <summary>Their turning, in degrees a second.</summary>
    public float Spin { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.Clear;

    /// <summary>Shown as if it had been running for a while.</summary>
    public bool StartsFull { get; set; }

    /// <summary>Off lets the present ones fly out and sends no more.</summary>
    public bool IsEmitting { get; set; } = true;

    public int Count => 0;

    /// <summary>Lets time pass at once.</summary>
    public void Simulate(float seconds) { }

    public void Clear() { }

    protected internal override void Draw(Painter painter) { }
}
