namespace Tools.Bench;

/// <summary>What a frame of the running game takes, step and drawing together, on a machine without a GPU. All modes have the same limit.</summary>
internal abstract class GameFrame : Figure
{
    public sealed override double? Most => 8;

    public sealed override bool StartsGame => true;
}
