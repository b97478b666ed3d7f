namespace LocalServer.Vip.Summons;

public enum OfferKind
{
    Plain,

    /// <summary>Each press leads to the next step, with better odds and a gift.</summary>
    Tiers,

    /// <summary>Drawn without putting back.</summary>
    Box,

    /// <summary>On the VIP screen.</summary>
    Wheel,
}
