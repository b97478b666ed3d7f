namespace Game.Home;

/// <summary>The bar of stamina and mana.</summary>
public partial class ABP : Component;
