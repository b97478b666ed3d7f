using System.Globalization;

namespace Game.Vip.Targets;

/// <summary>The card that the player has marked in an offer, and the way to mark one.</summary>
public sealed class TargetBlock : Component
{
    public Card targetCard = null!;

    /// <summary>Invites to mark a card.</summary>
    public Label targetDescLabel1 = null!;

    /// <summary>These two say how much more often the marked card comes.</summary>
    public Label targetDescLabel2 = null!;
    public Label targetDescLabel3 = null!;

    public ViewObject changeButton = null!;

    private GachaItemVO? offer;

    public void SetContent(GachaItemVO shown)
    {
        offer = shown;
        bool isMarked = shown.targetCardVO != null;
        targetCard.SetActive(isMarked);
        targetCard.SetDecorator(shown.targetCardVO);
        changeButton.Active = isMarked;
        targetDescLabel1.SetActive(!isMarked);
        targetDescLabel2.SetActive(isMarked);
        targetDescLabel3.SetActive(isMarked);
        targetDescLabel3.Text = "x " + shown.addRate.ToString(CultureInfo.InvariantCulture);
    }

    private void onTargetGachaClick()
    {
        if (offer != null)
            ProxyManager.GetProxy<GachaProxy>()?.GetTargetGacha(offer);
    }
}
