namespace Engine.Tweens;

/// <summary>The value at a part of the way from where it started.</summary>
internal delegate T Course<T>(T start, float part);

/// <summary>A tween of anything that can be read and written.</summary>
internal sealed class ValueTween<T> : Tween
{
    private readonly Func<T> get;
    private readonly Action<T> set;
    private readonly float seconds;
    private readonly Course<T> course;
    private T start = default!;

    public ValueTween(Func<T> get, Action<T> set, float seconds, Course<T> course)
    {
        this.get = get;
        this.set = set;
        this.seconds = seconds;
        this.course = course;
        // A setter that belongs to a component says what it moves: the same setter is the same property.
        SetTarget(set.Target, set);
    }

    public bool ReturnsWhenStopped { get; init; }

    internal override double Seconds => seconds;

    internal override void Begin() => start = get();

    internal override void Apply(float factor) => set(course(start, factor));

    internal override void Interrupted()
    {
        if (ReturnsWhenStopped)
            set(start);
    }
}
