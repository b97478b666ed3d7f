namespace Game.Social.Inbox.Widgets;

/// <summary>What can be done with the checked rows. It slides up while there are any.</summary>
public sealed class InboxFooter : Component
{
    public PictureButton btn_delete = null!;
    public PictureButton btn_block = null!;
    public PictureButton btn_unblock = null!;
    public CheckBox btn_checkAll = null!;

    /// <summary>Set by code, the box calls nobody.</summary>
    [SetByCode, NotCopied]
    public bool checkAllFlag
    {
        get => btn_checkAll.IsChecked;
        set => btn_checkAll.SetSilently(value);
    }

    private TweenPosition aniPos => Get<TweenPosition>()!;

    public void RaiseInbox() => Offer(btn_delete, btn_block);

    public void RaiseNotice() => Offer(btn_delete);

    public void RaiseBlackList() => Offer(btn_unblock);

    public void RaiseUp(bool canBlock)
    {
        btn_block.isEnabled = canBlock;
        aniPos.PlayForward();
    }

    public void GoDown() => aniPos.PlayBackward();

    private void Offer(params PictureButton[] shown)
    {
        foreach (var button in new[] { btn_delete, btn_block, btn_unblock })
            button.SetActive(shown.Contains(button));
    }
}
