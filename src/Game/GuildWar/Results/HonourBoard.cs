namespace Game.GuildWar.Results;

/// <summary>One guild's half of a battle's result.</summary>
public sealed class HonourBoard : Component
{
    public GuildCrest crest = null!;
    public Label guildName = null!;
    public Table table = null!;
    public HonourRow GuildHonourItemPrefab = null!;

    public void SetContent(GVGBattleResultGuildVO? guild, bool isOwnGuild)
    {
        guildName.Text = guild?.guildName ?? "";
        crest.ShowPole(false);
        if (guild?.guildCrest != null)
            crest.SetContent(guild.guildCrest);
        table.Object.DestroyChildren();
        foreach (var honour in guild?.honours ?? [])
            GuildHonourItemPrefab.Copy(table.Object).SetContent(honour, isOwnGuild);
        table.Reposition();
    }
}
