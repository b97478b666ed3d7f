namespace Game.MiniGames.Slots;

public sealed class SlotMachineConfigEntity
{
    /// <summary>The name of a symbol and of its picture.</summary>
    public string? type;
}
