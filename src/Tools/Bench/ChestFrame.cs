namespace Tools.Bench;

/// <summary>A chest with a reward that waits to be opened.</summary>
internal sealed class ChestFrame() : StopFrame("rewards.chest.closed")
{
    public override string Name => "chest_frame";
}
