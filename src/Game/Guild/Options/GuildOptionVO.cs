namespace Game.Guild.Options;

/// <summary>The guild as its options page gets it.</summary>
public sealed class GuildOptionVO : GuildVO
{
    public GuildOptionVO() => status = StatuesCode.IN_A_GUILD;
}
