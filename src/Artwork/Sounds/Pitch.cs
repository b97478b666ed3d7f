namespace Artwork.Sounds;

/// <summary>Pitches as numbers of semitones: 60 is C4, middle C.</summary>
internal static class Pitch
{
    public static double Frequency(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);

    /// <summary>Reads a name such as "F#3" or "Bb5".</summary>
    public static int Parse(string name)
    {
        int tone = ParseTone(name, out int length);
        if (!int.TryParse(name.AsSpan(length), out int octave))
            throw new FormatException($"\"{name}\" is no pitch");

        return tone + 12 * (octave + 1);
    }

    /// <summary>Reads the letter and sign that begin a text: C is 0, B is 11.</summary>
    public static int ParseTone(string text, out int length)
    {
        int letter = text.Length == 0 ? -1 : "C D EF G A B".IndexOf(text[0]);
        if (letter < 0 || text[0] == ' ')
            throw new FormatException($"\"{text}\" doesn't begin with a tone");

        length = text.Length > 1 && text[1] is '#' or 'b' ? 2 : 1;
        return length == 1 ? letter : letter + (text[1] == '#' ? 1 : -1);
    }
}
