using System.Collections;

namespace Game.Events.Festivals;

/// <summary>What both boards have: the reward track above the strip of tiles, and the course of a round.</summary>
public abstract class FestivalBoardView : Component
{
    private const float SecondsUntilLit = 0.3f;
    private const float SecondsBetweenCards = 0.1f;
    private const float StripMargin = 132;
    private const float StripWidth = 1004;

    public OTA_Texture background = null!;
    public OTA_Texture textureGet = null!;
    public OTA_Texture textureMiss = null!;
    public Label labelTitle = null!;
    public Label labelFlipGems = null!;
    public Label labelRefreshGems = null!;
    public FestivalReward rewardPrefab = null!;

    /// <summary>Lights the step that is played for, once it has come to rest.</summary>
    public ViewObject effectFocus = null!;

    public FestivalDraw drawGroup = null!;

    private float effectDelay;

    protected List<FestivalReward> Steps { get; } = [];

    /// <summary>How long the tiles are looked at before the round goes on.</summary>
    protected abstract float FlipSeconds { get; }

    protected abstract bool IsTrackAtRest { get; }

    public virtual void SetContent(FestivalInfoVO info)
    {
        drawGroup.SetContent(info);
        SetRewardContent(info, reset: true);
        labelTitle.Text = info.title ?? "";
        labelFlipGems.Text = PriceText(info.gemCost);
        labelRefreshGems.Text = PriceText(info.refreshCostGems);
        FestivalProxy.ShowArt(background, "festival_bg_");
        FestivalProxy.ShowArt(textureGet, "festival_icon_get_");
        FestivalProxy.ShowArt(textureMiss, "festival_icon_miss_");
    }

    public virtual void SetRewardContent(FestivalInfoVO info, bool reset)
    {
        var rewards = info.cardsInfo ?? [];
        while (Steps.Count > rewards.Length)
        {
            RemoveStep(Steps[^1].Object);
            Steps.RemoveAt(Steps.Count - 1);
        }

        while (Steps.Count < rewards.Length)
        {
            Steps.Add(rewardPrefab.Copy(Object));
            AddStep(Steps[^1].Object);
        }

        foreach (var (step, reward) in Steps.Zip(rewards))
            step.SetContent(reward);
        LayOutTrack(reset);
        Focus(info.step);
    }

    /// <summary>Deals the player's new cards, which stand in place of all that are still to be won.</summary>
    public void DealNewCards(FestivalInfoVO info)
    {
        SetRewardContent(info, reset: false);
        for (int i = Math.Max(info.step, 0); i < Steps.Count; i++)
            Steps[i].Deal(delay: SecondsBetweenCards * (i - info.step));
    }

    /// <summary>Begins a round. If it wins a card, it rests while that is revealed.</summary>
    public virtual void FlipItems(FestivalFlipVO flip) => StartRoutine(TurnTiles(flip));

    /// <summary>Ends the round after its card was revealed.</summary>
    public void FocusNextReward(FestivalFlipVO flip) => StartRoutine(MoveOn(flip));

    public void OnClickHomeBtn() => Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);

    protected static string PriceText(int price) => "-" + Utils.IntToString(price);

    protected static void Send(string notification, object? body = null) => ApplicationFacade.Instance.SendNotification(notification, body);

    protected abstract void AddStep(ViewObject step);

    protected abstract void RemoveStep(ViewObject step);

    protected abstract void LayOutTrack(bool reset);

    protected abstract void Focus(int step);

    protected abstract void RequestBoard();

    protected override void FirstShown()
    {
        float scale = (Screen.Width - StripMargin) / StripWidth;
        drawGroup.LocalScale = new Vector3(scale, scale, 1);
    }

    protected override void LateFrame()
    {
        effectDelay = IsTrackAtRest ? effectDelay + Clock.FrameTime : 0;
        effectFocus.Active = effectDelay > SecondsUntilLit;
    }

    private IEnumerator TurnTiles(FestivalFlipVO flip)
    {
        MainContainer.DisableTouch(true, owner: this);
        SoundHelper.PlaySFX(flip.card == null ? SoundName.ON_MINIGAME_EGGBROKEN : SoundName.ON_MINIGAME_EGGCRACK);
        drawGroup.Flip(flip);
        yield return Wait.Seconds(FlipSeconds);
        if (flip.card == null)
        {
            EndRound();
            yield break;
        }

        if (Steps.ElementAtOrDefault(flip.step) is { isOpposite: true } step)
        {
            // Unlit until the track moves again.
            effectDelay = float.MinValue;
            step.Flip(flip.card);
            yield return Wait.Seconds(0.8f);
        }

        MainContainer.DisableTouch(false, owner: this);
        Send(ApplicationFacade.MODULE_GET_NEW_CARD, new[] { flip.card });
    }

    private IEnumerator MoveOn(FestivalFlipVO flip)
    {
        if (flip.step + 1 < Steps.Count)
        {
            MainContainer.DisableTouch(true, owner: this);
            yield return Wait.Seconds(0.2f);
            Focus(flip.step + 1);
            yield return Wait.Seconds(0.6f);
        }
        else
        {
            effectDelay = 0;
            RequestBoard();
        }

        EndRound();
    }

    private void EndRound()
    {
        drawGroup.Round();
        MainContainer.DisableTouch(false, owner: this);
    }
}
