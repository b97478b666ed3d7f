namespace Game.Guild.Hall;

/// <summary>One of the two guilds in a war's result.</summary>
public sealed class PGuildItem : Component
{
    public Label l_name = null!;
    public Label l_win = null!;
    public Label l_lose = null!;

    public void SetInfo(GuildWarSimpleInfoVO? guild)
    {
        l_name.Text = guild?.name;
        l_win.Text = Utils.IntToString(guild?.win ?? 0);
        l_lose.Text = Utils.IntToString(guild?.lose ?? 0);
    }
}
