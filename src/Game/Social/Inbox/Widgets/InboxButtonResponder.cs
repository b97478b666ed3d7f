namespace Game.Social.Inbox.Widgets;

/// <summary>Keeps the badge of an inbox button up to date, wherever the button is.</summary>
public sealed class InboxButtonResponder : Component
{
    public InboxTip TipsView = null!;

    protected override void FirstShown() => ApplicationFacade.Instance.RegisterMediator(new InboxButtonMediator(this));
}
