namespace Artwork.Sounds;

/// <summary>The tones of a chord, its root first.</summary>
internal sealed record Chord(int[] Tones)
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["9"] = [0, 4, 10, 14], ["add9"] = [0, 4, 7, 14], ["madd9"] = [0, 3, 7, 14],
        ["sus4"] = [0, 5, 7], ["sus2"] = [0, 2, 7], ["5"] = [0, 7], ["dim"] = [0, 3, 6], ["dim7"] = [0, 3, 6, 9], ["aug"] = [0, 4, 8],
    };

    /// <summary>Reads a name such as "F#m7".</summary>
    public static Chord Parse(string name)
    {
        int root = Pitch.ParseTone(name, out int length);
        if (!Kinds.TryGetValue(name[length..], out int[]? steps))
            throw new FormatException($"\"{name}\" is no chord");

        return new Chord([.. steps.Select(step => (root + step + 12) % 12)]);
    }

    /// <summary>The root at or above a pitch.</summary>
    public int Root(int lowest) => Above(Tones[0], lowest);

    /// <summary>
    /// The tones counted upwards from a pitch, on through the octaves. Chords laid out above the same pitch share their
    /// common tones, so that accompaniments move by small steps.
    /// </summary>
    public int Tone(int index, int lowest)
    {
        int[] near = Tones.Select(tone => Above(tone, lowest)).Order().ToArray();
        int octave = (int)Math.Floor(index / (double)near.Length);
        return near[index - octave * near.Length] + 12 * octave;
    }

    private static int Above(int tone, int lowest) => lowest + ((tone - lowest) % 12 + 12) % 12;
}
