namespace Game.App.Modules;

/// <summary>
/// An open screen loads again what it shows. An answer belongs to whoever asked: while one is dealt with that the screen has asked for,
/// whatever its handlers do fills the screen in place.
/// </summary>
public sealed class Reload
{
    private readonly ModuleMediator screen;

    private Reload(ModuleMediator screen) => this.screen = screen;

    /// <summary>The one whose question or answer is being dealt with right now.</summary>
    public static Reload? Current { get; private set; }

    public static bool IsOf(ModuleMediator module) => Current?.screen == module;

    public static void Begin(ModuleMediator screen, Action ask) => new Reload(screen).Run(ask);

    /// <summary>Goes on with an answer.</summary>
    public void Run(Action work)
    {
        Reload? outer = Current;
        List<ISetByPlayer> held = screen.ShownParts<ISetByPlayer>();
        Current = this;
        held.ForEach(static part => part.IsHeld = true);
        try
        {
            work();
        }
        finally
        {
            held.ForEach(static part => part.IsHeld = false);
            Current = outer;
        }
    }
}
