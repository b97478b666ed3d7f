namespace Engine.Tests.Storage;

/// <summary>As long as it lasts, disks have no more than 20 MB left.</summary>
internal sealed class NearlyFullDisk : IDisposable
{
    private readonly Func<string, long> before = DiskRoom.Measure;

    public NearlyFullDisk() => DiskRoom.Measure = static _ => 20 << 20;

    public void Dispose() => DiskRoom.Measure = before;
}
