namespace Game.Vip.Summaries;

/// <summary>One card's art, as large as it gets.</summary>
[StartupView(33, ApplicationFacade.MODULE_GACHA_ANI)]
public sealed class GachaAniView : Component
{
    public Card card = null!;

    public event Action? clickHandler;

    private void OnTap() => clickHandler?.Invoke();
}
