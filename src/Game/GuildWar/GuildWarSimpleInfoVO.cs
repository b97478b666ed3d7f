namespace Game.GuildWar;

public sealed class GuildWarSimpleInfoVO
{
    public string? name;

    // Wars won and lost.
    public int win;
    public int lose;
}
