namespace Game.Cards.Profiles;

/// <summary>Shows cards without a chest.</summary>
public sealed class CardADPage : GetNewCardView
{
    protected override void OpenBox() => OnLight();
}
