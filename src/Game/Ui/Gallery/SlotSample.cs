namespace Game.Ui.Gallery;

/// <summary>A slot that shows an id as a number; 0 empties it.</summary>
public sealed class SlotSample : Component, IContentById
{
    public Label number = null!;

    public void SetContent(int id) => number.Text = id == 0 ? "" : $"{id}";
}
