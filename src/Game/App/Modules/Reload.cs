namespace Game.App.Modules;

/// <summary>
/// An open screen asks the server again for what it shows. While it asks, and while the answers are handled, whatever their handlers do
/// fills the screen in place and doesn't open it anew.
/// </summary>
public sealed class Reload
{
    private static Reload? running;

    /// <summary>What screens have asked in this frame, and who waits for the answers.</summary>
    private static readonly Dictionary<(ModuleMediator Screen, string Question), object> Asked = [];

    private static int frameOfQuestions;

    private readonly ModuleMediator screen;

    /// <summary>Whether the screen was open when the work that is under way began.</summary>
    private bool wasOpen;

    private Reload(ModuleMediator screen) => this.screen = screen;

    /// <summary>
    /// The reload that is asking, or whose answer is being handled. None once the screen has closed itself meanwhile: what it does from
    /// then on may open it anew.
    /// </summary>
    public static Reload? Current => running is { } reload && (!reload.wasOpen || reload.screen.IsOpen) ? reload : null;

    public static bool IsOf(ModuleMediator module) => Current?.screen == module;

    public static void Begin(ModuleMediator screen, Action ask) => new Reload(screen).Run(ask);

    /// <summary>
    /// Lets somebody have the answer to the same question that the screen has just asked, if it has. Nothing need be sent then. On a return
    /// several of its steps may ask, such as one for the return and one for a day that has begun meanwhile.
    /// </summary>
    public bool TryShareAnswer<T>(IEnumerable<KeyValuePair<string, string?>> question, SimpleServerReceiver<T> receiver)
    {
        if (frameOfQuestions != Clock.FrameCount)
            Asked.Clear();
        frameOfQuestions = Clock.FrameCount;
        var key = (screen, string.Join(' ', question));
        if (Asked.GetValueOrDefault(key) is SimpleServerReceiver<T> first && first.TryShareWith(receiver))
            return true;
        Asked[key] = receiver;
        return false;
    }

    /// <summary>
    /// Puts the screen's refused question off if the player has left it, for it is nothing to them now. The screen asks again when they
    /// return.
    /// </summary>
    public bool TryPutOff()
    {
        if (screen.isPeek)
            return false;
        screen.Miss(Change.Time);
        return true;
    }

    /// <summary>Goes on with an answer.</summary>
    public void Run(Action work)
    {
        // What closes above the screen meanwhile lets it load again within this one.
        if (IsOf(screen))
        {
            work();
            return;
        }

        var outer = running;
        var held = screen.ShownParts<ISetByPlayer>();
        (running, wasOpen) = (this, screen.IsOpen);
        held.ForEach(static part => part.IsHeld = true);
        try
        {
            work();
        }
        finally
        {
            // Lists come before their rows, and return to where they were while the amounts in these are still held.
            held.ForEach(static part => part.IsHeld = false);
            running = outer;
        }
    }
}
