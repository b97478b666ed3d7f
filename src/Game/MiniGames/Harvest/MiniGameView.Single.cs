using System.Collections;

namespace Game.MiniGames.Harvest;

// A single play: the pick, the reveal, the choice, and the ticket for what was discarded.
public partial class MiniGameView
{
    private const float PressSeconds = 0.2f;
    private const float PressedScale = 1.1f;
    private const float PauseBeforePopUp = 0.5f;
    private const float PopUpSeconds = 0.15f;
    private const float FlightSeconds = 0.6f;
    private const float CounterSwell = 64f / 46;
    private const float SwellSeconds = 0.1f;

    private static readonly Color NormalOption = Color.Parse("#CCCCCC");

    public ViewObject dialog = null!;
    public ViewObject popUp = null!;
    public CommonReward popUpReward = null!;
    public Label popUpTitle = null!;
    public Label popUpDescription = null!;
    public Label disclaimer = null!;
    public ViewObject profileButton = null!;
    public ViewObject seedPanel = null!;
    public Label seedTitle = null!;
    public Label seedText = null!;
    public ViewObject flyingTicket = null!;
    public OTA_Texture flyingPicture = null!;
    public ViewObject ticketStart = null!;

    /// <summary>The picked option, from 1.</summary>
    private int sel = 1;

    private DeckItemVO? cardInfo;

    public void OpenSeed()
    {
        if (isTen)
            return;
        (dialog.Active, popUp.Active, seedPanel.Active, flyingTicket.Active) = (true, false, true, true);
        seedTitle.Text = DataStr.getString("mg.harvestDismiss.title" + Suffix);
        flyingPicture.SetMiscRes("MiniGame_ticket_" + Edition);
        (flyingTicket.Position, flyingTicket.LocalScale) = (ticketStart.Position, Vector3.One);
    }

    private void ResetSinglePlay()
    {
        StopRoutines();
        Tween.StopAll(flyingTicket);
        dialog.Active = flyingTicket.Active = false;
        disclaimer.Text = DataStr.getString("mg.harvestReceive.disclaimer" + Suffix);
        for (int i = 0; i < options.Count; i++)
        {
            options[i].Close(OptionPicture(i));
            options[i].ota_icon.texture!.Color = NormalOption;
        }
    }

    private void OnPressPumpkin(MiniGameItems option, bool isDown)
    {
        float scale = isDown ? PressedScale : 1;
        Tween.Scale(option.closed, new Vector3(scale, scale, 1), PressSeconds);
        option.ota_icon.texture!.Color = isDown ? Color.White : NormalOption;
    }

    private void OnClickPumpkin(MiniGameItems option)
    {
        if (option.Data != null || OpensPayment())
            return;
        sel = options.IndexOf(option) + 1;
        MainContainer.DisableTouch(true, owner: this);
        handler?.handleAction(SELECT, sel);
        SoundHelper.PlaySFX(SoundName.ON_MINIGAME_CHESTOPEN);
    }

    private void Reveal(MiniGameVO play)
    {
        for (int i = 0; i < options.Count; i++)
            options[(sel - 1 + i) % options.Count].Fill(play.reward?.ElementAtOrDefault(i));
        cardInfo = play.GetRewardCard();
        profileButton.Active = cardInfo != null;
        popUpTitle.Text = play.GetRewardTitle();
        popUpDescription.Text = play.GetRewardDesc();
        StartRoutine(TurnOptions(options[sel - 1]));
    }

    private IEnumerator TurnOptions(MiniGameItems picked)
    {
        yield return StartRoutine(picked.Flip());
        Routine[] others = [.. options.Where(option => option != picked).Select(option => StartRoutine(option.Flip()))];
        yield return others[^1];
        yield return Wait.Seconds(PauseBeforePopUp);

        (dialog.Active, popUp.Active, seedPanel.Active) = (true, true, false);
        if (picked.Data != null)
            popUpReward.SetContentOld(picked.Data);
        popUpReward.SetName("");
        popUp.LocalPosition = popUp.Parent!.ToLocalPoint(picked.Position) with { Z = 0 };
        popUp.LocalScale = new Vector3(0, 0, 1);
        Tween.Scale(popUp, Vector3.One, PopUpSeconds);
        yield return Tween.Move(popUp, Vector3.Zero, PopUpSeconds);
        MainContainer.DisableTouch(false, owner: this);
    }

    private void OnKeep() => handler?.handleAction(KEEP);

    private void OnDiscard() => handler?.handleAction(DISCARD);

    private void OpenCardProfile() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, cardInfo);

    private void OnCloseConfirm()
    {
        dialog.Active = false;
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        Tween.Scale(flyingTicket, new Vector3(0.3f, 0.3f, 1), FlightSeconds);
        Tween.MoveWorld(flyingTicket, ticketIcon.Position with { Z = flyingTicket.Position.Z }, FlightSeconds).Ease(Ease.InQuad)
            .OnDone(EndPumpkinSeedAnim);
    }

    private void EndPumpkinSeedAnim()
    {
        flyingTicket.Active = isTicketComing = false;
        SoundHelper.PlaySFX(SoundName.ON_MINIGAME_KEYRECEIVED);
        Tween.Scale(ticketCounter, new Vector3(CounterSwell, CounterSwell, 1), SwellSeconds).Loops(2, pingPong: true);
    }
}
