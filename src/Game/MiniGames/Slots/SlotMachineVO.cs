namespace Game.MiniGames.Slots;

/// <summary>The slot machine as the server sees it. A jeton is a chip.</summary>
public sealed class SlotMachineVO : BaseVO
{
    /// <summary>Chips that can only be bet; they go first.</summary>
    public int bindJeton;

    public int normalJeton;
    public int minCost;
    public int exchangeToJeton;
    public int maxExchangeToJetonCount;
    public int exchangeToGem;
    public int maxExchangeToGemCount;

    /// <summary>The latest results, newest first; 1 is a win.</summary>
    public List<int>? history;

    public SlotMachineRewards? SlotMachineRewards;
    public SlotMachineConfig? SlotMachineConfig;
}
