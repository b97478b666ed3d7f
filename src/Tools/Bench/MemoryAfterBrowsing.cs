namespace Tools.Bench;

/// <summary>Resident memory after the profiles of all cards, the main screens and three restarts inside the game, with the server's share.</summary>
internal sealed class MemoryAfterBrowsing : Figure
{
    public override string Name => "memory_after_browsing";

    public override string Unit => "MB";

    public override double? Most => 450;

    public override bool IsExact => true;

    public override double Measure() => Browses.Memory;
}
