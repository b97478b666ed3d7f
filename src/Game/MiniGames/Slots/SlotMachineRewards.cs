namespace Game.MiniGames.Slots;

/// <summary>The outcome of a draw.</summary>
public class SlotMachineRewards
{
    /// <summary>How often the bet comes back.</summary>
    public int rate;

    public int rewardJeton;

    /// <summary>By reel. One without a symbol stops between two.</summary>
    public List<SlotMachineConfigEntity?>? reward;
}
