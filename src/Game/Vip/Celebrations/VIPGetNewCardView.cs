namespace Game.Vip.Celebrations;

/// <summary>A chest opens and a card spins out of it. Taps count once the card stands still.</summary>
[StartupView(95, ApplicationFacade.MODULE_VIP_GET_NEW_CARD)]
public sealed class VIPGetNewCardView : Component
{
    private const string NextCard = "showNextCardAnimation";

    public Card card = null!;
    public StateAnimator getNewCardAnimator = null!;

    private bool isSpinning;

    public event Action? onClick;

    public void SetContent(DeckItemVO shown)
    {
        card.SetDecorator(shown);
        isSpinning = true;
    }

    /// <summary>A further card comes without the chest.</summary>
    public void SpinOutCard()
    {
        getNewCardAnimator.SetFlag(NextCard, true);
        OnFirstCardReveal();
    }

    private void OnChestOpen() => SoundHelper.PlaySFX(SoundName.ON_SUMMON_CHESTOPEN);

    private void OnFirstCardReveal() => SoundHelper.PlaySFX(SoundName.VIP_GACHA_WHEEL_CARDREVEAL);

    private void OnAnimationEnd()
    {
        isSpinning = false;
        getNewCardAnimator.SetFlag(NextCard, false);
    }

    private void OnTap()
    {
        if (!isSpinning)
            onClick?.Invoke();
    }
}
