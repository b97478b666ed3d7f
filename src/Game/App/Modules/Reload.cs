namespace Game.App.Modules;

/// <summary>
/// An open screen loads again what it shows, because something has changed that wasn't its doing. An answer belongs to whoever asked:
/// until the last one has come, whatever their handlers do fills the screen in place. It isn't opened once more, and lists and pages
/// stay where the player has left them.
/// </summary>
public sealed class Reload
{
    private readonly ModuleMediator screen;

    private Reload(ModuleMediator screen) => this.screen = screen;

    /// <summary>The one whose question or answer is being dealt with right now.</summary>
    public static Reload? Current { get; private set; }

    public static bool IsOf(ModuleMediator module) => Current?.screen == module;

    public static void Begin(ModuleMediator screen, Action ask) => new Reload(screen).Run(ask);

    /// <summary>Goes on with an answer, or with what else belongs to the reload.</summary>
    public void Run(Action work)
    {
        Reload? outer = Current;
        List<ISetByPlayer> read = screen.ShownParts<ISetByPlayer>();
        Current = this;
        read.ForEach(static part => part.IsHeld = true);
        try
        {
            work();
        }
        finally
        {
            read.ForEach(static part => part.IsHeld = false);
            Current = outer;
        }
    }
}
