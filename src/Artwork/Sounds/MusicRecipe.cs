namespace Artwork.Sounds;

/// <summary>
/// A loop of music in two channels: a row of chords, and instruments that play a tune or a pattern on them. Times are in
/// beats. What still rings at the end sounds on at the beginning, so the loop has no seam.
/// </summary>
internal sealed class MusicRecipe : SoundRecipe
{
    private const string PatternMark = "each";

    // Softer than any effect, even where the tune is loudest.
    private const float Loudness = 0.021f;
    private const float LoudestMoment = 0.05f;

    // Where the players sit, one after another, when the score doesn't say.
    private static readonly double[] Seats = [0, -0.4, 0.35, -0.2, 0.2, -0.55, 0.55];

    private readonly List<Note> notes = [];
    private readonly Chord[] chords;
    private readonly double beatsPerChord;
    private readonly double beatsPerBar;
    private readonly double beats;
    private readonly double secondsPerBeat;
    private readonly double room;
    private readonly float volume;

    public MusicRecipe(Phrase head, IReadOnlyList<Phrase> phrases) : base(2)
    {
        beatsPerBar = head.Option("beats", 4);
        secondsPerBeat = 60 / head.Option("tempo", 90);
        room = head.Option("room", 0.3);
        volume = (float)head.Option("volume", 1);

        var harmony = phrases[0];
        if (harmony.Instrument != "chords")
            throw new FormatException("music begins with a line of chords");

        chords = [.. harmony.Notes.Select(Chord.Parse)];
        beatsPerChord = harmony.Option("every", beatsPerBar);
        beats = chords.Length * beatsPerChord;
        Frames = (int)(beats * secondsPerBeat * SoundClip.Rate);

        for (int i = 1; i < phrases.Count; i++)
            AddPart(phrases[i], Seats[(i - 1) % Seats.Length], new Random(i));
    }

    public override int Frames { get; }

    public override short[] Make()
    {
        using Workspace leftSide = new(Frames), rightSide = new(Frames), third = new(Frames);
        Span<float> left = leftSide.Samples, right = rightSide.Samples;
        var shelf = new ToneShelf();
        foreach (var note in notes)
        {
            float[] tone = shelf.Get(note.Tone);
            int start = (int)(note.Start * secondsPerBeat * SoundClip.Rate);
            AddRound(tone, left, start, note.Volume * (float)Math.Sqrt((1 - note.Pan) / 2));
            AddRound(tone, right, start, note.Volume * (float)Math.Sqrt((1 + note.Pan) / 2));
        }

        AddRoom(left, right, third.Samples);
        short[] samples = Join(left, right, third.Samples);
        // The tones are large too, and nothing else would collect them for minutes. This runs beside the game.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        return samples;
    }

    private void AddPart(Phrase phrase, double seat, Random hand)
    {
        var timbre = Instruments.Get(phrase.Instrument);
        bool isPattern = phrase.Notes[0] == PatternMark;
        var row = phrase.Notes.Skip(isPattern ? 1 : 0).Select(ReadLength).ToArray();
        double length = row.Sum(note => note.Length);
        double unit = isPattern ? beatsPerBar / length : phrase.Option("every", 1);
        double start = (phrase.Option("from", 1) - 1) * beatsPerBar;
        double end = isPattern ? Math.Min(beats, start + phrase.Option("times", 1000) * beatsPerBar) : start + length * unit;
        if (end > beats || length * unit % beatsPerBar > 0.001)
            throw new FormatException($"the {phrase.Instrument} plays {length * unit} beats, which fill no whole bars of the piece");

        int lowest = 12 * (int)(phrase.Option("octave", 4) + 1);
        for (double beat = start; beat < end - 0.001;)
        {
            foreach (var (text, count) in row)
            {
                bool isAccent = beat % beatsPerBar < 0.001;
                float loudness = (float)(phrase.Option("volume", 1) * (isAccent ? 1 : 0.8 + hand.NextDouble() * 0.12));
                double held = phrase.Option("length", count * unit) * secondsPerBeat;
                string[] names = text.Split('/');
                foreach (string name in names.Where(name => name != "-"))
                {
                    int key = KeyOf(name, ChordAt(beat), lowest);
                    // A struck tone may ring on under the next ones, unless the score wants it short.
                    bool rings = timbre.Ring > 0 && phrase.Option("length", 0) == 0;
                    // Nobody plays like a clock.
                    double late = hand.NextDouble() * 0.01;
                    notes.Add(new Note(beat + late, new Tone(
                        timbre, key, rings ? 0 : held, phrase.Option("bend", 0)), loudness / MathF.Sqrt(names.Length), phrase.Option("pan", seat)));
                }

                beat += count * unit;
            }
        }
    }

    private Chord ChordAt(double beat) => chords[(int)((beat + 0.001) / beatsPerChord) % chords.Length];

    // "R" is the chord's root, a number counts its tones upwards, anything else is a pitch.
    private static int KeyOf(string name, Chord chord, int lowest) =>
        name == "R" ? chord.Root(lowest)
        : int.TryParse(name, out int index) ? chord.Tone(index, lowest)
        : Pitch.Parse(name);

    private static (string Text, double Length) ReadLength(string note)
    {
        int sign = note.IndexOf('*');
        return sign < 0
            ? (note, 1)
            : (note[..sign], double.Parse(note[(sign + 1)..], System.Globalization.CultureInfo.InvariantCulture));
    }

    private static void AddRound(ReadOnlySpan<float> tone, Span<float> loop, int start, float volume)
    {
        for (int done = 0; done < tone.Length;)
        {
            int at = (start + done) % loop.Length;
            int count = Math.Min(tone.Length - done, loop.Length - at);
            for (int i = 0; i < count; i++)
                loop[at + i] += tone[done + i] * volume;

            done += count;
        }
    }

    private void AddRoom(Span<float> left, Span<float> right, Span<float> dry)
    {
        for (int i = 0; i < dry.Length; i++)
            dry[i] = left[i] + right[i];

        // The room already holds the echo of the loop's end when the loop begins.
        var end = dry[Math.Max(0, dry.Length - 2 * SoundClip.Rate)..];
        for (int side = 0; side < 2; side++)
        {
            var echoes = new Room(side);
            echoes.AddEcho(end, [], 0);
            echoes.AddEcho(dry, side == 0 ? left : right, (float)room / 2);
        }
    }

    private short[] Join(ReadOnlySpan<float> left, ReadOnlySpan<float> right, Span<float> heard)
    {
        Level.AsHeard(left, heard);
        var (meanLeft, loudestLeft) = (Level.Mean(heard), Level.Loudest(heard));
        Level.AsHeard(right, heard);
        float mean = (meanLeft + Level.Mean(heard)) / 2;
        float loudest = Math.Max(loudestLeft, Level.Loudest(heard));
        float scale = volume * Math.Min(Loudness / mean, LoudestMoment / loudest);

        short[] samples = new short[Frames * 2];
        for (int i = 0; i < Frames; i++)
        {
            samples[2 * i] = Level.ToShort(left[i] * scale);
            samples[2 * i + 1] = Level.ToShort(right[i] * scale);
        }

        return samples;
    }

    private readonly record struct Note(double Start, Tone Tone, float Volume, double Pan);
}
