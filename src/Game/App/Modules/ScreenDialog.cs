namespace Game.App.Modules;

/// <summary>
/// A dialog that is part of a screen's view. The player may leave the screen from it, by way of a card that it shows; it is closed when they
/// open the screen anew.
/// </summary>
public abstract class ScreenDialog : Component;
