using System.Runtime.InteropServices;

namespace Artwork.Sounds;

/// <summary>
/// Room for the samples of a whole piece while it is made. Some pieces take 40 MB for a moment, which as arrays would stay in memory
/// until the next great collection, minutes later.
/// </summary>
internal sealed unsafe class Workspace(int length) : IDisposable
{
    private readonly float* samples = (float*)NativeMemory.AllocZeroed((nuint)length, sizeof(float));

    public Span<float> Samples => new(samples, length);

    public void Dispose() => NativeMemory.Free(samples);
}
