namespace Game.Social.Inbox.Attachments;

/// <summary>The attachments, drawn with a few rows. What is claimed is noted in the records, for a row shows now this one, now that.</summary>
public sealed class AttachmentsListView : Component
{
    public const float ITEM_HEIGHT = 112;

    private const int MostRows = 6;

    /// <summary>The list ends with its last row's picture, a little before its edge. An edge is reached this part of a row earlier.</summary>
    private const float NearEdge = 0.05f;

    public ScrollPanel ClipPanel = null!;
    public RecyclingList ItemsRoot = null!;
    public AttachmentItemView rowTemplate = null!;
    public PictureButton ReceiveAllTrigger = null!;

    private readonly List<AttachmentItemView> ItemsViewList = [];
    private List<AttachmentData> attachments = [];
    private float startY;

    /// <summary>How many were neither seen before this list came nor claimed since.</summary>
    public int NewCount => attachments.Count(attachment => attachment.IsNew);

    /// <summary>Fills a list that has just been made.</summary>
    public void SetContent(AttachmentsVO list)
    {
        attachments = list.Attachments ?? [];
        foreach (var attachment in attachments.Take(MostRows))
        {
            var row = rowTemplate.Copy(ItemsRoot.Object, new Vector3(0, -ITEM_HEIGHT / 2, 0));
            row.SetContent(attachment);
            DragsPanel.AddTo(row.Object);
            ItemsViewList.Add(row);
        }

        startY = ClipPanel.LocalPosition.Y;
        ClipPanel.onDragFinished = Snap;
        ItemsRoot.itemSize = ITEM_HEIGHT;
        ItemsRoot.OnItemMoved = (row, index) => row.Get<AttachmentItemView>()!.SetContent(attachments[index]);
        ItemsRoot.SetMaxCount(attachments.Count);
        ItemsRoot.SetItemListAsSelfChildren(needInit: true);
        ItemsRoot.ResetScrollBar();
        ReceiveAllTrigger.isEnabled = attachments.Count > 0;
    }

    public void OnReceiveReply(int id) => MarkReceived(attachments.Where(attachment => attachment.ID == id), SoundName.ON_TREASURY_COLLECT_ONE);

    public void OnReceiveAllReply() => MarkReceived(attachments, SoundName.ON_TREASURY_COLLECT_ALL);

    private void OnReceiveAllClick() => ProxyManager.GetProxy<InboxProxy>()?.ReceiveAllAttachments();

    private void MarkReceived(IEnumerable<AttachmentData> received, string sound)
    {
        SoundHelper.PlaySFX(sound);
        foreach (var attachment in received)
            attachment.bReceived = true;
        foreach (var row in ItemsViewList)
            row.ShowState();
        ReceiveAllTrigger.isEnabled = attachments.Exists(attachment => !attachment.bReceived);
    }

    /// <summary>
    /// After a drag a row's edge lines up with the top of the window. A tap, such as a claim, leaves the list where the wheel has brought it.
    /// </summary>
    private void Snap()
    {
        int lastTop = Math.Max(0, attachments.Count - (int)(ClipPanel.ClipSize.Y / ITEM_HEIGHT));
        float top = Math.Clamp((ClipPanel.LocalPosition.Y - startY) / ITEM_HEIGHT, 0, lastTop);
        if (ClipPanel.PressWasDrag)
            top = (int)(top + NearEdge);
        ClipPanel.momentum = Vector3.Zero;
        ClipPanel.SpringTo(ClipPanel.LocalPosition with { Y = startY + top * ITEM_HEIGHT });
    }
}
