namespace Game.Vip.Summons;

/// <summary>What an offer's row says of its tier; hidden for other offers.</summary>
public sealed class TierBlock : Component
{
    public Label tierLabel = null!;
    public Label tierCardName = null!;
    public Label tierDropRateUp = null!;
    public Label tierDesc = null!;
    public CountDown tierCountDown = null!;
    public ViewObject extraRewardLabel = null!;
    public RewardStrip tierRewards = null!;

    public void SetContent(GachaItemVO offer)
    {
        SetActive(offer.isTireSommon);
        if (!offer.isTireSommon)
            return;

        tierLabel.Text = offer.tierStr;
        tierCardName.Text = offer.tierCardName;
        tierDropRateUp.Text = offer.tierDropRateStrUp;
        tierDesc.Text = offer.desc;
        tierCountDown.CountDownSecond = offer.TierSecondsLeft;
        extraRewardLabel.Active = offer.tierRewards is { Count: > 0 };
        tierRewards.SetRewards(offer.tierRewards);
    }
}
