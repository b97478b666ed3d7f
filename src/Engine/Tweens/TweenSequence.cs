namespace Engine.Tweens;

/// <summary>
/// Tweens one after another and together, made in one go. When one that plays is replaced from outside, the whole
/// sequence is.
/// </summary>
public sealed class TweenSequence : Tween
{
    private readonly List<Part> parts = [];
    private double lastStart;
    private double end;
    private double shown;

    public TweenSequence() => Ease(Tweens.Ease.Linear);

    /// <summary>Begins when all before it is over.</summary>
    public TweenSequence Then(Tween tween)
    {
        lastStart = end;
        return With(tween);
    }

    /// <summary>Begins together with the one added before it.</summary>
    public TweenSequence With(Tween tween)
    {
        tween.JoinTo(this);
        parts.Add(new Part(tween, lastStart));
        end = Math.Max(end, lastStart + tween.FullTime);
        return this;
    }

    public TweenSequence Wait(float seconds)
    {
        lastStart = end;
        end += seconds;
        return this;
    }

    internal override double Seconds => end;

    // A sequence for several objects goes on until the last of them is gone.
    internal override bool? HasTarget
    {
        get
        {
            bool? answer = null;
            foreach (var part in parts)
            {
                if (part.Tween.HasTarget is not { } lives)
                    continue;
                if (lives)
                    return true;
                answer = false;
            }

            return answer;
        }
    }

    internal override void Begin() { }

    internal override void Apply(float factor)
    {
        double now = factor * end;
        if (now >= shown)
            GoOn(now);
        else
            GoBack(now);
        shown = now;
    }

    internal override bool Moves(ViewObject target, bool below) => parts.Exists(part => part.Tween.Moves(target, below));

    internal override bool Holds(Tween newer, bool waitingToo) =>
        IsPlaying && parts.Exists(part => part.Tween.Holds(newer, waitingToo: false));

    private void GoOn(double now)
    {
        foreach (var part in parts)
        {
            if (part.Start <= now && part.Tween.IsPlaying)
                part.Tween.MoveTo(now - part.Start);
        }
    }

    // The last one first, so that each value ends as it was before.
    private void GoBack(double now)
    {
        for (int i = parts.Count - 1; i >= 0; i--)
        {
            if (parts[i].Start <= shown)
                parts[i].Tween.MoveTo(Math.Max(now - parts[i].Start, 0));
        }
    }

    private readonly record struct Part(Tween Tween, double Start);
}
