namespace Game.MiniGames.Slots;

/// <summary>The outcome of a draw.</summary>
public sealed class SlotMachineRewards
{
    /// <summary>How many times over the bet comes back.</summary>
    public int rate;

    public int rewardJeton;

    /// <summary>By reel. One without a symbol stops between two.</summary>
    public List<SlotMachineConfigEntity?>? reward;
}
