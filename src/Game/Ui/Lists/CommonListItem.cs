namespace Game.Ui.Lists;

/// <summary>Base of the items of a <see cref="CommonList"/>.</summary>
public class CommonListItem : Component
{
    /// <summary>Hears what the player does with the item.</summary>
    protected IActionHandler? handler;

    public virtual void SetContent(object? data) { }

    public void SetAction(IActionHandler? handler) => this.handler = handler;

    public void ClearAction() => handler = null;
}
