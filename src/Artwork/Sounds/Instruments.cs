namespace Artwork.Sounds;

/// <summary>The instruments that recipes call by name.</summary>
internal static class Instruments
{
    private static readonly Dictionary<string, Timbre> ByName = new()
    {
        // Struck and plucked.
        ["harp"] = new(Timbre.Harmonics(10, 1.45, 0.6)) { Ring = 2.6, Release = 0.25 },
        ["lute"] = new(Timbre.Harmonics(12, 1.15, 0.8)) { Ring = 1.3, Release = 0.1, Noise = 0.06, NoiseRatio = 5, NoiseRing = 0.04 },
        ["pizzicato"] = new(Timbre.Harmonics(7, 1.5, 0.7)) { Ring = 0.55, Attack = 0.004, Noise = 0.05, NoiseRatio = 3, NoiseRing = 0.05 },
        ["celesta"] = new(new(1, 1), new(2, 0.12, 0.7), new(4, 0.2, 0.35), new(8.1, 0.03, 0.12)) { Ring = 1.8, Release = 0.2 },
        ["bell"] = new(new(0.5, 0.25, 1.2), new(1, 0.8), new(1.19, 0.2, 0.8), new(2, 0.35, 0.6), new(2.74, 0.18, 0.4), new(4.1, 0.07, 0.25))
        {
            Ring = 4, Attack = 0.004, Release = 0.3,
        },
        ["glass"] = new(new(1, 1), new(2.76, 0.22, 0.5), new(5.4, 0.07, 0.25)) { Ring = 1.5, Attack = 0.004 },
        ["marimba"] = new(new(1, 1), new(3.93, 0.22, 0.25), new(9.2, 0.05, 0.1)) { Ring = 0.9, Attack = 0.003 },
        ["wood"] = new(new(1, 1), new(2.6, 0.3, 0.5), new(4.9, 0.1, 0.3))
        {
            Ring = 0.22, Attack = 0.002, Noise = 0.12, NoiseRatio = 2.5, NoiseRing = 0.03,
        },
        ["coin"] = new(new(1, 0.7), new(1.51, 0.45, 0.8), new(2.36, 0.3, 0.5), new(3.2, 0.12, 0.3)) { Ring = 0.85, Attack = 0.002 },
        ["metal"] = new(new(1, 0.6), new(1.47, 0.5, 0.8), new(2.09, 0.4, 0.7), new(2.56, 0.3, 0.6), new(3.39, 0.2, 0.4), new(4.83, 0.1, 0.3))
        {
            Ring = 0.8, Attack = 0.002, Noise = 0.15, NoiseRatio = 4, NoiseRing = 0.06,
        },
        ["jingle"] = new(new(1, 0.4), new(1.34, 0.4, 0.9), new(1.73, 0.35, 0.8), new(2.21, 0.25, 0.7))
        {
            Ring = 0.5, Attack = 0.004, Noise = 0.15, NoiseRatio = 2, NoiseFocus = 3, NoiseRing = 0.12,
        },

        // Held.
        ["flute"] = new(new(1, 1), new(2, 0.28), new(3, 0.1), new(4, 0.03))
        {
            Attack = 0.07, Release = 0.14, Vibrato = 0.16, Noise = 0.02, NoiseRatio = 2, NoiseFocus = 2,
        },
        ["reed"] = new(new(1, 0.8), new(2, 0.25), new(3, 0.5), new(4, 0.12), new(5, 0.22), new(7, 0.08))
        {
            Attack = 0.04, Release = 0.1, Vibrato = 0.12,
        },
        ["horn"] = new(Timbre.Harmonics(8, 1.3)) { Attack = 0.07, Release = 0.16, Chorus = 0.08 },
        ["trumpet"] = new(Timbre.Harmonics(10, 1.05)) { Attack = 0.035, Release = 0.1, Chorus = 0.06 },
        ["strings"] = new(Timbre.Harmonics(10, 1.1)) { Attack = 0.22, Release = 0.45, Chorus = 0.13 },
        ["spiccato"] = new(Timbre.Harmonics(12, 0.95, 0.4))
        {
            Ring = 0.5, Attack = 0.012, Chorus = 0.1, Noise = 0.05, NoiseRatio = 4, NoiseRing = 0.05,
        },
        ["choir"] = new(new(1, 1), new(2, 0.55), new(3, 0.3), new(4, 0.1), new(5, 0.05))
        {
            Attack = 0.3, Release = 0.5, Chorus = 0.2, Noise = 0.015, NoiseRatio = 3,
        },
        ["pad"] = new(new(1, 1), new(2, 0.3), new(3, 0.12), new(4, 0.05)) { Attack = 0.5, Release = 0.9, Chorus = 0.12 },
        ["growl"] = new(Timbre.Harmonics(14, 0.9))
        {
            Attack = 0.09, Release = 0.35, Chorus = 0.7, Vibrato = 0.6, Noise = 0.2, NoiseRatio = 5, NoiseFocus = 1.2,
        },

        // Skins.
        ["drum"] = new(new(1, 1), new(1.59, 0.35, 0.5), new(2.14, 0.15, 0.35))
        {
            Ring = 0.42, Snap = 9, Noise = 0.12, NoiseRatio = 6, NoiseRing = 0.05,
        },
        ["timpani"] = new(new(1, 1), new(1.5, 0.5, 0.8), new(1.99, 0.3, 0.6), new(2.44, 0.15, 0.4))
        {
            Ring = 0.9, Attack = 0.004, Snap = 1, Noise = 0.08, NoiseRatio = 4, NoiseRing = 0.06,
        },
        ["snare"] = new(new(1, 0.5), new(1.6, 0.25, 0.7)) { Ring = 0.16, Snap = 4, Noise = 0.45, NoiseRatio = 12, NoiseRing = 0.2 },
        ["thud"] = new(new(1, 1), new(1.8, 0.3, 0.5)) { Ring = 0.2, Attack = 0.004, Snap = 12, Noise = 0.35, NoiseRatio = 4, NoiseRing = 0.12 },

        // Air, and what moves in it: noise around the pitch.
        ["shaker"] = new() { Ring = 0.1, Attack = 0.008, Noise = 0.5, NoiseFocus = 1 },
        ["crack"] = new() { Ring = 0.09, Attack = 0.001, Noise = 0.7, NoiseFocus = 1.4 },
        ["paper"] = new() { Attack = 0.03, Release = 0.07, Noise = 0.5, NoiseFocus = 0.8 },
        ["wind"] = new() { Attack = 0.16, Release = 0.22, Noise = 0.5, NoiseFocus = 2.2 },
        ["swell"] = new() { Attack = 0.9, Release = 0.9, Noise = 0.4, NoiseFocus = 1.1 },
        ["rumble"] = new() { Attack = 0.06, Release = 0.5, Noise = 0.7, NoiseFocus = 0.9 },
    };

    public static Timbre Get(string name) =>
        ByName.TryGetValue(name, out var timbre) ? timbre : throw new FormatException($"there is no instrument \"{name}\"");
}
