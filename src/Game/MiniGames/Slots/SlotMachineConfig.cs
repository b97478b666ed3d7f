namespace Game.MiniGames.Slots;

/// <summary>The symbols of the three reels, in their order.</summary>
public sealed class SlotMachineConfig
{
    public List<SlotMachineConfigEntity>? order1;
    public List<SlotMachineConfigEntity>? order2;
    public List<SlotMachineConfigEntity>? order3;
}
