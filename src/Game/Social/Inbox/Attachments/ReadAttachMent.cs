namespace Game.Social.Inbox.Attachments;

/// <summary>One attachment mail with its rewards.</summary>
[StartupView(67, ApplicationFacade.MODULE_READ_ATTACHMENT)]
public sealed class ReadAttachMent : Component
{
    public MailHeader comp_header = null!;
    public Grid grid = null!;
    public EventRewardItem itemPref = null!;

    public void SetContent(GetAttachmentVO attachment)
    {
        grid.Object.DestroyChildren();
        foreach (var reward in (attachment.rewards ?? []).SelectMany(Entries))
            itemPref.Copy(grid.Object).SetContent(reward);
        grid.Reposition();
    }

    private static IEnumerable<RewardVO> Entries(RewardVO element) =>
        element.ExtraCount > 0 ? [element] : (element.card ?? []).Select(card => new RewardVO { card = [card] });

    private void OnCloseClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_CLOSE_ATTACHMENT);

    private void OnDeleteClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.RESPONSE_DEL_ATTACHMENT);
}
