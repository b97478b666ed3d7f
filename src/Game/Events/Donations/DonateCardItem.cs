namespace Game.Events.Donations;

/// <summary>A donation slot: its card, how far it has come, and the button that pays or claims.</summary>
public sealed class DonateCardItem : Component
{
    public Card card = null!;
    public Slider progress = null!;
    public Label lab_count = null!;
    public Label lab_cost = null!;
    public Label lab_button = null!;

    public PictureButton button = null!;

    /// <summary>Invites a card into an empty slot, and takes the tap.</summary>
    public ViewObject go_plus = null!;

    public ViewObject go_broken = null!;
    public ViewObject go_finished = null!;

    /// <summary>The key of the button's text while the card is unfinished.</summary>
    public string payText = "";

    /// <summary>The key of what the button of an empty slot says when it is tapped.</summary>
    public string NoneDataTip = "";

    private int finishTimes;

    public event Action? OnCardSelected;

    /// <summary>The button was tapped for a card that is neither claimed nor refunded.</summary>
    public event Action<DonateCardItemVO>? OnDonate;

    [NotCopied]
    public DonateCardItemVO? donateVO { get; private set; }

    public bool CanClaim => donateVO?.CanClaim(finishTimes) == true;

    /// <param name="takesCards">Whether a card can be put into the empty slot.</param>
    /// <param name="takesGems">Whether an unfinished card can be paid for.</param>
    public void SetContent(DonateCardItemVO? entry, int target, bool takesCards, bool takesGems)
    {
        (donateVO, finishTimes) = (entry, target);
        go_plus.Active = entry == null && takesCards;
        button.isEnabled = CanClaim || (takesGems && entry is { IsNotClaimed: true });
        go_broken.Active = entry is { claimed: DonateCardItemVO.DONATE_CARD_REFUND };
        go_finished.Active = CanClaim;
        card.SetActive(entry != null);
        if (entry != null)
            card.SetDecorator(GDSProxy.Instance.gds_GetDeckItemVO(entry.cardId));

        int count = entry?.now ?? 0;
        progress.Value = target > 0 ? (float)count / target : 0;
        lab_count.Text = $"{Utils.IntToString(count)} / {Utils.IntToString(target)}";
        lab_cost.Text = Utils.IntToString(entry?.gems ?? 0);
        lab_button.Text = DataStr.getString(entry switch
        {
            { IsClaimed: true } => "dailyQuest.main.claimed",
            not null when entry.IsFinished(target) => "common.achi.claim",
            _ => payText,
        });
    }

    private void OnCardClick() => OnCardSelected?.Invoke();

    private void OnButtonClick()
    {
        if (donateVO is { IsNotClaimed: true })
        {
            OnDonate?.Invoke(donateVO);
            return;
        }

        string tip = donateVO == null ? NoneDataTip : donateVO.IsClaimed ? "dailyQuest.main.claimed" : "error.10928";
        ConfirmationExtension.Tell(tip);
    }
}
