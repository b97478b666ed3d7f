namespace Game.Shop.Offers;

/// <summary>Where the panel of special offers is. Only <see cref="OfferToolView"/> changes it.</summary>
public enum OfferPanelState { Hidden, FlyingIn, Open, FlyingOut }
