namespace Game.Player.Profiles;

public sealed class OtherGuildInfo
{
    public string? guildName;
    public int crestStyleId;
    public int crestBaseColor;
    public int crestPrimaryColor;
    public int crestEmblem;
}
