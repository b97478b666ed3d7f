namespace Game.Guild;

/// <summary>A guild's name and crest.</summary>
public sealed class GuildData
{
    public string? guildName;
    public int crestStyleId;
    public int crestBaseColor;
    public int crestPrimaryColor;
    public int crestEmblem;
}
