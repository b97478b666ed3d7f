namespace Game.Guild.Feed;

public sealed class GuildEvent
{
    /// <summary>What fills the event's text.</summary>
    public List<string>? actor;

    public int type;

    /// <summary>Unix seconds.</summary>
    public int create;
}
