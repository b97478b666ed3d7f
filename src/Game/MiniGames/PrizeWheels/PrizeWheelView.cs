namespace Game.MiniGames.PrizeWheels;

public sealed class PrizeWheelView : BaseView
{
    private const float SegmentDegrees = 45;

    public ViewObject m_scroller = null!;
    public Label cost = null!;

    /// <summary>Clockwise from the top.</summary>
    public List<PrizeWheelItemView> m_prizeItems = [];

    private PrizeScroller scroller = null!;
    private bool m_inScroll;

    public event Action? PlayClickEvent;

    public event Action? ScrollStopped;

    public void SetContent(PrizeWheelConfigVO config)
    {
        Utils.SetLabel(cost, config.spendGem);
        foreach ((int place, var item) in m_prizeItems.Index())
        {
            var entry = config.turntableConfig?.RewardExtra.ElementAtOrDefault(place);
            item.SetActive(entry != null);
            if (entry != null)
                item.SetContent(entry, config.spendGem);
        }
    }

    public void ScrollPointer()
    {
        m_inScroll = true;
        SoundHelper.PlaySFX(SoundName.SLOTMACHINE_ROLL);
        scroller.PlayEndlessRotate();
    }

    public void StopScroll(int index)
    {
        if (m_inScroll)
            scroller.PlayRotateToAngle(index * SegmentDegrees);
    }

    /// <summary>Ends a spin that has no result, on the line between two segments.</summary>
    public void Halt()
    {
        if (m_inScroll)
            scroller.Halt(SegmentDegrees);
        m_inScroll = false;
    }

    protected override void Created()
    {
        scroller = new PrizeScroller(m_scroller);
        scroller.RotateEnd += () =>
        {
            SoundHelper.PlaySFX(SoundName.SLOTMACHINE_DING);
            ScrollStopped?.Invoke();
            m_inScroll = false;
        };
    }

    private void OnPlayClick()
    {
        if (!m_inScroll)
            PlayClickEvent?.Invoke();
    }

    private void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
