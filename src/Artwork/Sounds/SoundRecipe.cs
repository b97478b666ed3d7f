namespace Artwork.Sounds;

/// <summary>How to make one sound. Everything but the samples is known once the recipe has been read.</summary>
internal abstract class SoundRecipe(int channels)
{
    public int Channels { get; } = channels;

    public abstract int Frames { get; }

    public abstract short[] Make();

    /// <summary>Makes each tone once, however often it is played.</summary>
    protected sealed class ToneShelf
    {
        private readonly Dictionary<Tone, float[]> tones = [];

        public float[] Get(Tone tone)
        {
            if (!tones.TryGetValue(tone, out float[]? samples))
                tones[tone] = samples = tone.Make();

            return samples;
        }
    }
}
