namespace Game.Events.Festivals;

/// <summary>The autumn board: paid with gems, its track a row.</summary>
[StartupView(125, ApplicationFacade.MODULE_HALLOWEEN, Template = "Views/Events/Halloween")]
public sealed class HalloweenView : FestivalBoardView
{
    public HScrollListFocus scrollFocus = null!;

    protected override float FlipSeconds => 1.5f;

    protected override bool IsTrackAtRest => scrollFocus.isFocusInAlways;

    protected override void AddStep(ViewObject step) => scrollFocus.AddItem(step);

    protected override void RemoveStep(ViewObject step) => scrollFocus.RemoveItem(step);

    protected override void LayOutTrack(bool reset)
    {
        if (reset)
            scrollFocus.ResetFocus();
    }

    protected override void Focus(int step) => scrollFocus.focusIndexAlways = step;

    protected override void RequestBoard() => FestivalProxy.Instance?.RequestHalloween();

    private void OnRefreshClick() => Send(ApplicationFacade.MODULE_HALLOWEEN_REFRESH_REQ);
}
