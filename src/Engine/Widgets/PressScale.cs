using System.Collections;
using System.Numerics;

namespace Engine.Widgets;

/// <summary>Makes an object dip while it is pressed; the shortest tap shows a whole dip.</summary>
public sealed class PressScale : Component
{
    /// <summary>What dips; by default the object itself.</summary>
    public ViewObject? Target;

    /// <summary>Its scale while pressed, as a part of its own one.</summary>
    public Vector3 Pressed = new(0.94f, 0.94f, 1f);

    public float DownSeconds = 0.06f;
    public float UpSeconds = 0.12f;

    private Routine? dip;
    private Vector3 rest;
    private bool isDown;

    protected internal override void Disabled()
    {
        isDown = false;
        End();
    }

    private void OnPress(bool pressed)
    {
        isDown = pressed;
        if (!pressed)
            return;
        End();
        var thing = Target.IsAlive() ? Target : Object;
        rest = thing.LocalScale;
        dip = StartRoutine(Dip(thing));
    }

    // Back to the scale at which the object rested, whatever part of the dip was shown.
    private void End()
    {
        // Not whether the routine still runs: hiding has stopped it before this is called.
        if (dip == null)
            return;
        dip.Stop();
        dip = null;
        var thing = Target.IsAlive() ? Target : Object;
        thing.LocalScale = rest;
    }

    private IEnumerator Dip(ViewObject thing)
    {
        for (float time = Clock.FrameTime; time < DownSeconds; time += Clock.FrameTime)
        {
            thing.LocalScale = Vector3.Lerp(rest, rest * Pressed, time / DownSeconds);
            yield return null;
        }

        thing.LocalScale = rest * Pressed;
        do
            yield return null;
        while (isDown);

        for (float time = Clock.FrameTime; time < UpSeconds; time += Clock.FrameTime)
        {
            float left = 1 - time / UpSeconds;
            thing.LocalScale = Vector3.Lerp(rest, rest * Pressed, left * left);
            yield return null;
        }

        thing.LocalScale = rest;
        dip = null;
    }
}
