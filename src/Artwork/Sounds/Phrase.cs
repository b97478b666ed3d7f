using System.Globalization;

namespace Artwork.Sounds;

/// <summary>What one instrument plays: its name, notes, and options such as "every=0.1", in any order.</summary>
internal sealed class Phrase
{
    private static readonly HashSet<string> KnownOptions =
        ["at", "beats", "bend", "every", "from", "length", "octave", "pan", "room", "tempo", "times", "volume"];

    private readonly Dictionary<string, double> options = [];
    private readonly string[] notes;

    public Phrase(string text)
    {
        var words = new List<string>();
        foreach (string word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            int sign = word.IndexOf('=');
            if (sign < 0)
                words.Add(word);
            else if (!KnownOptions.Contains(word[..sign]))
                throw new FormatException($"there is no option \"{word[..sign]}\"");
            else
                options[word[..sign]] = double.Parse(word[(sign + 1)..], CultureInfo.InvariantCulture);
        }

        Instrument = words.FirstOrDefault("");
        notes = [.. words.Skip(1).Where(word => word != "|")];
    }

    public string Instrument { get; }

    public string[] Notes => notes.Length > 0 ? notes : throw new FormatException($"\"{Instrument}\" has no notes");

    public double Option(string name, double otherwise) => options.GetValueOrDefault(name, otherwise);
}
