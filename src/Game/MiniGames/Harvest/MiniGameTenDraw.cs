using System.Collections;

namespace Game.MiniGames.Harvest;

/// <summary>
/// The field of the batch mode. Its rewards stay until the server has taken the player's choice, so a refused one can be sent again.
/// </summary>
public sealed class MiniGameTenDraw : Component
{
    private const float PressTime = 1.5f;
    private const float SecondsBetweenFlips = 0.06f;

    public List<MiniGameItems> arr_items = [];
    public ViewObject drawButton = null!;
    public ViewObject imgBtn_confirm = null!;

    /// <summary>Whether the gem shop has opened because the player can't pay.</summary>
    public Func<bool>? CheckGemsEvent;

    private bool inPress;
    private bool wasHeld;

    public bool inRewardsShow { get; private set; }

    private static MiniGameProxy Draws => ProxyManager.GetProxy<MiniGameProxy>()!;

    public void Reset(Func<int, string?> pictureOf)
    {
        StopRoutines();
        SetRewardsShown(false);
        for (int i = 0; i < arr_items.Count; i++)
            arr_items[i].Close(pictureOf(i));
    }

    public void ShowRewards(List<QuestRewardVO> rewards)
    {
        SetRewardsShown(true);
        for (int i = 0; i < arr_items.Count; i++)
            arr_items[i].Fill(rewards.ElementAtOrDefault(i));
        if (Object.Shown)
            StartRoutine(FlipAll());
    }

    /// <summary>Goes on at once, or, while rewards wait, when the player has confirmed them.</summary>
    public void CheckClose(Action goOn)
    {
        if (!inRewardsShow)
        {
            goOn();
            return;
        }

        ConfirmationExtension.GetConfirmationVO("mg.harvestMain.confirmReceived").SetOkClickHandler(() =>
        {
            goOn();
            Draws.BatchRewards(Enumerable.Range(0, arr_items.Count).Where(i => arr_items[i] is { Data: not null, Marked: false }));
        }).ShowConfirmView();
    }

    protected override void Created()
    {
        foreach (var item in arr_items)
        {
            TouchEvents.Of(item).Click = _ => OnItemClick(item);
            TouchEvents.Of(item).Press = (_, isDown) => OnItemPress(item, isDown);
        }
    }

    /// <summary>Hiding ends the flips, so what they haven't reached is opened now.</summary>
    protected override void Enabled()
    {
        if (inRewardsShow)
            arr_items.ForEach(item => item.Open());
    }

    private void SetRewardsShown(bool isShown) => (inRewardsShow, imgBtn_confirm.Active, drawButton.Active) = (isShown, isShown, !isShown);

    private IEnumerator FlipAll()
    {
        foreach (var item in arr_items)
        {
            StartRoutine(item.Flip());
            yield return Wait.Seconds(SecondsBetweenFlips);
        }
    }

    private void OnSelectClick()
    {
        if (inRewardsShow)
            CheckClose(() => { });
        else if (CheckGemsEvent?.Invoke() != true)
            Draws.PlayMiniGame(1, batch: 1);
    }

    private void OnItemClick(MiniGameItems item)
    {
        if (!inRewardsShow)
            ConfirmationExtension.GetConfirmationVO("mg.harvestMain.openall").SetOkClickHandler(OnSelectClick).ShowConfirmView();
        else if (item.Data != null && !wasHeld)
            item.Marked = !item.Marked;
    }

    private void OnItemPress(MiniGameItems item, bool isDown)
    {
        inPress = isDown;
        if (!isDown)
            return;
        wasHeld = false;
        if (item.Data?.card is [var card, ..])
            StartRoutine(Hold(card));
    }

    private IEnumerator Hold(DeckItemVO card)
    {
        for (float held = 0; held <= PressTime; held += Clock.FixedStep)
        {
            yield return null;
            if (!inPress)
                yield break;
        }

        wasHeld = true;
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, card);
    }
}
