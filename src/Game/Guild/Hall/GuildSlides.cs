namespace Game.Guild.Hall;

/// <summary>The announcement, the feed and the last war's result, which take turns in one window.</summary>
public sealed class GuildSlides : BaseMainPageView
{
    public GSlideView slideView = null!;
    public TextField annuInput = null!;
    public PDragInput dragInput = null!;
    public ViewObject editHint = null!;
    public ViewObject saveButton = null!;
    public PEvent pEvent = null!;
    public PResult pResutl = null!;

    private GuildInfo? guildInfo;

    /// <summary>The announcement as the server has it.</summary>
    private string cacheAnnu = "";

    private bool isEditing => !slideView.enableDrag;

    public override void SetContent(GuildVO guild)
    {
        // The hall reloads by itself now and then, which mustn't cost the leader what they are writing.
        bool isWriting = isEditing && guild.guildInfo?.IsLeader == true && guild.guildInfo.id == guildInfo?.id;
        guildInfo = guild.guildInfo;
        cacheAnnu = guildInfo?.announcement ?? "";
        if (!isWriting)
        {
            annuInput.Text = cacheAnnu;
            annuInput.Deselect();
            dragInput.input = guildInfo?.IsLeader == true ? annuInput : null;
            ShowEditing(false);
            slideView.Init();
        }

        pEvent.UpdateEvents(guild);
        pResutl.UpdateResult(guild.warResult);
        slideView.UpdateDot();
    }

    protected override void Created()
    {
        annuInput.Submitted += text =>
        {
            OnDescSubmit(text);
            annuInput.Deselect();
        };
        annuInput.SelectionChanged += isSelected =>
        {
            // The press on the button takes the focus before it becomes a click. Whoever turns to anything else hasn't posted.
            bool isPosted = !isSelected && Pointer.Pressed == saveButton;
            ShowEditing(isSelected);
            if (isPosted)
                OnDescSubmit(annuInput.Text);
            else if (!isSelected)
                annuInput.Text = cacheAnnu;
        };
    }

    protected override void Frame() => slideView.tweenPaused = isEditing || pEvent.eventDragPanel.isPressDown;

    private void ShowEditing(bool editing)
    {
        slideView.enableDrag = !editing;
        annuInput.Get<TouchBox>()?.On = editing;
        saveButton.Active = editing;
        editHint.Active = !editing && dragInput.input != null;
    }

    private void OnDescSubmit(string text)
    {
        if (guildInfo == null || text == cacheAnnu || text == DataStr.getString("guild.main.announcement"))
            return;
        // Set by code, it is no longer held as typed when the hall is filled anew.
        annuInput.Text = cacheAnnu = text;
        GuildProxy.Instance?.editGuildAnnoumcement(Utils.IntToString(guildInfo.id), text);
    }
}
