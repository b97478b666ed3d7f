namespace Artwork.Sounds;

/// <summary>A short sound in one channel: a few phrases, their times in seconds.</summary>
internal sealed class EffectRecipe : SoundRecipe
{
    private const float Loudness = 0.08f;
    private const float HighestPeak = 0.4f;
    private const int FadeOut = SoundClip.Rate / 100;

    private readonly List<(double Start, Tone Tone, float Volume)> notes = [];
    private readonly double room;
    private readonly float volume;

    /// <param name="shift">Semitones by which this sound lies above the first one of its family.</param>
    public EffectRecipe(Phrase head, IEnumerable<Phrase> phrases, int shift) : base(1)
    {
        room = head.Option("room", 0.1);
        volume = (float)head.Option("volume", 1);
        foreach (var phrase in phrases)
            AddNotes(phrase, shift);

        double end = notes.Max(note => note.Start + note.Tone.Duration);
        Frames = (int)((end + (room > 0 ? Room.Tail : 0)) * SoundClip.Rate);
    }

    public override int Frames { get; }

    public override short[] Make()
    {
        float[] dry = new float[Frames];
        var shelf = new ToneShelf();
        foreach (var note in notes)
        {
            float[] tone = shelf.Get(note.Tone);
            int start = (int)(note.Start * SoundClip.Rate);
            int length = Math.Min(tone.Length, dry.Length - start);
            for (int i = 0; i < length; i++)
                dry[start + i] += tone[i] * note.Volume;
        }

        float[] samples = (float[])dry.Clone();
        if (room > 0)
            new Room(0).AddEcho(dry, samples, (float)room);

        for (int i = 0; i < FadeOut; i++)
            samples[^(i + 1)] *= i / (float)FadeOut;

        Level.Scale(samples, Math.Min(Loudness * volume / Level.Loudest(Level.AsHeard(samples)), HighestPeak / Level.Peak(samples)));
        return Array.ConvertAll(samples, Level.ToShort);
    }

    private void AddNotes(Phrase phrase, int shift)
    {
        var timbre = Instruments.Get(phrase.Instrument);
        double start = phrase.Option("at", 0);
        double every = phrase.Option("every", 0.1);
        // A tone that would be held for ever lasts until the next one.
        double length = phrase.Option("length", timbre.Ring > 0 ? 0 : every);

        for (int round = 0; round < phrase.Option("times", 1); round++)
        {
            foreach (string chord in phrase.Notes)
            {
                foreach (string name in chord.Split('/').Where(name => name != "-"))
                {
                    var tone = new Tone(timbre, Pitch.Parse(name) + shift, length, phrase.Option("bend", 0));
                    notes.Add((start, tone, (float)phrase.Option("volume", 1)));
                }

                start += every;
            }
        }
    }
}
