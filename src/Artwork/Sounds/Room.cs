using System.Runtime.CompilerServices;

namespace Artwork.Sounds;

/// <summary>The echo of a hall: what goes in comes back, softer and darker each time.</summary>
internal sealed class Room
{
    private const float Echo = 0.78f;
    private const float Darkness = 0.35f;

    // Chosen so that no note of the scale rings out above the rest; every second echo is inverted for the same reason.
    private static readonly int[] EchoLengths = [1041, 1791, 1205, 1886];
    private static readonly int[] SpreadLengths = [556, 225];

    private readonly float[][] echoes;
    private readonly float[][] spreads;
    private readonly float[] dark = new float[EchoLengths.Length];
    private readonly int[] echoAt = new int[EchoLengths.Length];
    private readonly int[] spreadAt = new int[SpreadLengths.Length];

    /// <param name="side">0 or 1: the two ears of a room hear different echoes.</param>
    public Room(int side)
    {
        echoes = [.. EchoLengths.Select(length => new float[length + side * 23])];
        spreads = [.. SpreadLengths.Select(length => new float[length + side * 23])];
    }

    /// <summary>Seconds until an echo has gone.</summary>
    public const double Tail = 0.7;

    /// <summary>Adds the echo of one signal to another.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void AddEcho(ReadOnlySpan<float> dry, Span<float> into, float level)
    {
        for (int i = 0; i < dry.Length; i++)
        {
            float sum = 0;
            for (int e = 0; e < echoes.Length; e++)
            {
                float[] echo = echoes[e];
                ref int at = ref echoAt[e];
                float heard = echo[at];
                dark[e] = heard + (dark[e] - heard) * Darkness;
                echo[at] = dry[i] + dark[e] * Echo;
                if (++at == echo.Length)
                    at = 0;
                sum = heard - sum;
            }

            for (int s = 0; s < spreads.Length; s++)
            {
                float[] spread = spreads[s];
                ref int at = ref spreadAt[s];
                float held = spread[at];
                spread[at] = sum + held * 0.5f;
                sum = held - sum * 0.5f;
                if (++at == spread.Length)
                    at = 0;
            }

            if (!into.IsEmpty)
                into[i] += sum * level;
        }
    }
}
