namespace Game.Guild.Feed;

/// <summary>The slide with what has happened in the guild.</summary>
public sealed class PEvent : Component
{
    public GuildEventItem eventItemPrefab = null!;
    public Table eventTable = null!;
    public ScrollPanel eventDragPanel = null!;

    /// <summary>Rows that were made while the slide was hidden have no places yet.</summary>
    private bool needRes;

    public void UpdateEvents(GuildVO guild)
    {
        eventTable.Object.DestroyChildren();
        var events = (guild.guildInfo?.guildEvents ?? []).SelectMany(day => day.events ?? []);
        foreach (var happened in events.Where(happened => happened.type != GuildEventType.GUILD_EDIT_ANNOUNCE))
            eventItemPrefab.Copy(eventTable.Object).SetContent(happened);

        needRes = true;
        if (Object.Shown)
            LayOut();
    }

    protected override void Enabled()
    {
        if (needRes)
            LayOut();
    }

    private void LayOut()
    {
        needRes = false;
        eventTable.Reposition();
        eventDragPanel.ResetPosition();
    }
}
