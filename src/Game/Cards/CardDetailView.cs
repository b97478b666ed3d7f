namespace Game.Cards;

/// <summary>One card's art, as large as the screen allows.</summary>
public partial class CardDetailView : Component
{
    public event Action? closeHandler;

    public void SetContent(DeckItemVO card) { }

    private void OnClick() => closeHandler?.Invoke();
}
