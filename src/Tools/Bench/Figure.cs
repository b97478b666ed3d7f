namespace Tools.Bench;

/// <summary>
/// One measured figure. A class that derives from this one is found and run by itself; it has a few seconds, an empty
/// world, and no window.
/// </summary>
internal abstract class Figure
{
    /// <summary>As printed: words with underscores.</summary>
    public abstract string Name { get; }

    public virtual string Unit => "ms";

    /// <summary>Whether it starts the whole game, which an optimised process can do only once.</summary>
    public virtual bool StartsGame => false;

    public abstract double Measure();

    /// <summary>The same, and tells on the error stream where it comes from. It is called when this figure is asked for by its full name.</summary>
    public virtual double MeasureAndExplain() => Measure();
}
