namespace Tools.Bench;

/// <summary>
/// The most memory of its own that the game has while a player in a window looks at the profiles of all cards, at the main screens, and restarts the
/// game three times. The server's share, the sounds and a software driver's copies of the pictures are in it.
/// </summary>
internal sealed class MemoryAfterBrowsing : Figure
{
    public override string Name => "memory_after_browsing";

    public override string Unit => "MB";

    public override double? Most => 600;

    public override bool IsExact => true;

    public override double Measure() => Browses.Memory;
}
