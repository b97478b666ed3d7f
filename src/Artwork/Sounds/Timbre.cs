namespace Artwork.Sounds;

/// <summary>One sine of a tone: its frequency as a multiple of the tone's, and how long it rings compared with the first.</summary>
internal readonly record struct Partial(double Ratio, double Level, double Ring = 1);

/// <summary>What an instrument sounds like: sines, a band of noise, and how both begin and fade. Times are in seconds.</summary>
internal sealed record Timbre(params Partial[] Partials)
{
    public double Attack { get; init; } = 0.002;

    /// <summary>How long a struck middle C rings; higher tones fade sooner. 0: the tone is held as long as its note.</summary>
    public double Ring { get; init; }

    /// <summary>The fade at the end of a held or damped note.</summary>
    public double Release { get; init; } = 0.08;

    /// <summary>Width of the slow wavering, in semitones.</summary>
    public double Vibrato { get; init; }

    /// <summary>How far two players are apart, in semitones; 0 for a single one.</summary>
    public double Chorus { get; init; }

    /// <summary>Semitones by which a beaten skin starts too high.</summary>
    public double Snap { get; init; }

    public double Noise { get; init; }

    /// <summary>Centre of the noise as a multiple of the tone's frequency.</summary>
    public double NoiseRatio { get; init; } = 1;

    /// <summary>How narrow the noise is: 0.5 a broad hiss, 8 nearly a whistle.</summary>
    public double NoiseFocus { get; init; } = 0.7;

    /// <summary>How long the noise lasts; 0 as long as the tone.</summary>
    public double NoiseRing { get; init; }

    /// <summary>The harmonic series, each sine weaker than the last by a power of its number.</summary>
    public static Partial[] Harmonics(int count, double slope, double ringSlope = 0) =>
        [.. Enumerable.Range(1, count).Select(n => new Partial(n, Math.Pow(n, -slope), Math.Pow(n, -ringSlope)))];
}
