namespace Game.Ui.Dialogs;

/// <summary>Keeps short messages back while this is shown: a question that waits for its answer, or something that is revealed.</summary>
public class HoldsHints : Component
{
    protected override void Enabled() => MainContainer.instance?.hints.OrNone()?.Hold(this, true);

    protected override void Disabled() => MainContainer.instance?.hints.OrNone()?.Hold(this, false);
}
