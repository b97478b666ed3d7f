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

    /// <summary>What it may be at the most, where that is settled.</summary>
    public virtual double? Most => null;

    /// <summary>What it must be at the least, where that is settled.</summary>
    public virtual double? Least => null;

    /// <summary>Whether it comes out the same however busy the machine is.</summary>
    public virtual bool IsExact => false;

    /// <summary>How often it is measured again before a broken limit is believed.</summary>
    public virtual int Repeats => IsExact ? 0 : 2;

    /// <summary>Whether it starts the whole game, which an optimised process can do only once.</summary>
    public virtual bool StartsGame => false;

    public bool Allows(double value) => !(value > Most || value < Least);

    public abstract double Measure();

    /// <summary>The same, and tells on the error stream where it comes from. It is called when this figure is asked for by its full name.</summary>
    public virtual double MeasureAndExplain() => Measure();
}
