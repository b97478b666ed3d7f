namespace Game.App.Modules;

/// <summary>
/// An open screen loads again what it shows. An answer belongs to whoever asked: while one is dealt with that the screen has asked for,
/// whatever its handlers do fills the screen in place.
/// </summary>
public sealed class Reload
{
    private static Reload? running;

    private readonly ModuleMediator screen;

    /// <summary>Whether the screen was open when its question or answer came up.</summary>
    private bool wasOpen;

    private Reload(ModuleMediator screen) => this.screen = screen;

    /// <summary>
    /// The one whose question or answer is being dealt with right now. Once the screen closes itself over it, what it does and asks
    /// then isn't a reload any more, but may open it anew.
    /// </summary>
    public static Reload? Current => running is { } reload && (!reload.wasOpen || reload.screen.IsOpen) ? reload : null;

    public static bool IsOf(ModuleMediator module) => Current?.screen == module;

    public static void Begin(ModuleMediator screen, Action ask) => new Reload(screen).Run(ask);

    /// <summary>Goes on with an answer.</summary>
    public void Run(Action work)
    {
        // What closes above the screen meanwhile lets it load again within this one.
        if (IsOf(screen))
        {
            work();
            return;
        }

        Reload? outer = running;
        List<ISetByPlayer> held = screen.ShownParts<ISetByPlayer>();
        (running, wasOpen) = (this, screen.IsOpen);
        held.ForEach(static part => part.IsHeld = true);
        try
        {
            work();
        }
        finally
        {
            held.ForEach(static part => part.IsHeld = false);
            running = outer;
        }
    }
}
