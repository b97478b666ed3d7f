namespace Game.Inventory.Prompts;

public enum UseItemType
{
    /// <summary>The prompt shows how many units are needed.</summary>
    NormalType = 0,

    /// <summary>The prompt shows how many units are still missing.</summary>
    PlayInfoType = 1,
}
