namespace Game.Social.Inbox.Attachments;

/// <summary>The row of an attachment.</summary>
public sealed class AttachmentItemView : Component
{
    private const string OldTitle = "Test Attachement  !!!";

    public Label title = null!;
    public Label duration = null!;
    public RewardStrip ItemsRootTable = null!;
    public PictureButton ReceiveTrigger = null!;
    public ViewObject HighlightForNew = null!;

    public AttachmentData Data { get; private set; } = new();

    public void SetContent(AttachmentData attachment)
    {
        Data = attachment;
        bool isOld = attachment.Title?.StartsWith(OldTitle, StringComparison.Ordinal) == true;
        string source = DataStr.getString(isOld ? "attachment.origin.oldData" : "attachment.source." + attachment.Title);
        title.Text = attachment.Rank > 0 ? DataStr.getString("inbox.attachment.rank", source, attachment.Rank) : source;
        duration.Text = attachment.LifeTime > 0 ? DataStr.getString("inbox.attachment.duration", attachment.LifeTime) : "";
        ItemsRootTable.SetRewards(attachment.Rewards);
        ShowState();
    }

    public void ShowState()
    {
        ReceiveTrigger.isEnabled = !Data.bReceived;
        ReceiveTrigger.Caption!.Text = DataStr.getString(Data.bReceived ? "inbox.attachment.received" : "inbox.attachment.receive");
        HighlightForNew.Active = Data.IsNew;
    }

    private void OnReceiveClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.RESPONSE_DEL_ATTACHMENT, this);
}
