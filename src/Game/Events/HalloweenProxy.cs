namespace Game.Events;

/// <summary>The pumpkin's event.</summary>
[StartupModel(73)]
public partial class HalloweenProxy() : Proxy(NAME)
{
    public const string NAME = "HalloweenProxy";

    /// <summary>The item that pays for the pumpkin's offer.</summary>
    public int CostItemId { get; set; }
}
