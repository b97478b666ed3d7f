namespace Game.Events.Boat;

/// <summary>The magic boat. One half shows its slots, the other lets the player pick the cards for one of them.</summary>
[StartupView(139, ApplicationFacade.MODULE_MAGICBOAT, Template = "Views/Events/MagicBoat")]
public sealed class MagicBoatView : Component
{
    public const string BGName = "bg_magicBoat";

    private const int FirstStar = 2;

    public TopStatusBar topBar = null!;
    public ViewObject slotHalf = null!;
    public MagicBoatMergeView mergeView = null!;
    public SingleCard[] allSigleCard = [];

    /// <summary>The picker's half is the one to show.</summary>
    [SetByCode] public bool isMerge;

    private DeckItemVO[] list_Items = [];
    private int chooseStar;
    private float mTs;

    private static MagicBoatProxy Boat => MagicBoatProxy.Instance;

    public void SetContent(DeckItemVO[] cards)
    {
        list_Items = cards;
        // Or the first second would be a shorter one.
        mTs = 0;
        foreach ((int index, var slot) in allSigleCard.Index())
            slot.SetContent(index + FirstStar, Boat.GetSingleVO(index + FirstStar));
        ShowView();
        if (isMerge)
            FillPicker(restore: true);
    }

    /// <summary>Shows the present half with its menu and background.</summary>
    public void ShowView()
    {
        slotHalf.Active = !isMerge;
        mergeView.SetActive(isMerge);
        topBar.HideAll();
        topBar.ShowTitle(true, DataStr.getString(LocalizationKey.MAGICBOAT_TITLE));
        ApplicationFacade.Instance.SendNotification(
            ApplicationFacade.SHOW_SIDE_TOOL_BAR, isMerge ? ApplicationFacade.MODULE_MAGICBOAT_MERGE : ApplicationFacade.MODULE_MAGICBOAT);
        if (!isMerge)
        {
            MainContainer.SetOTABackground(BGName);
            return;
        }

        MainContainer.SetBackground("Bg/bg_deck");
        topBar.SetStatusValue(EStatusComponentID.ESC_Gold);
    }

    protected override void Created()
    {
        topBar.goHomeLoadInfo = true;
        Array.ForEach(allSigleCard, slot => slot.OnCardClickAction = OnSlotClick);
    }

    protected override void Frame()
    {
        mTs += Clock.FrameTime;
        if (mTs <= 1)
            return;

        mTs = 0;
        Array.ForEach(allSigleCard, slot => slot.ShowTime());
        if (isMerge)
            mergeView.CheckMerge();
    }

    private void OnSlotClick(SingleCard slot)
    {
        chooseStar = slot.mStar;
        if (Boat.CheckCardIsInMerge(chooseStar))
        {
            Boat.GetServerGetFuseCard(chooseStar);
        }
        else if (Boat.GetTimeUseTimeStamp() < 1)
        {
            MagicBoatProxy.TellOutOfTime();
        }
        else
        {
            isMerge = true;
            ShowView();
            FillPicker(restore: false);
        }
    }

    private void FillPicker(bool restore) =>
        mergeView.SetContent(chooseStar, [.. list_Items.Where(card => card.star + 1 == chooseStar && !card.IsSpared && !card.IsLocked)], restore);
}
