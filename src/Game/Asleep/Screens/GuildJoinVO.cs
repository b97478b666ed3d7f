namespace Game.Asleep.Screens;

/// <summary>A guild reply whose status says that the player is in a guild unless the server tells otherwise.</summary>
public sealed class GuildJoinVO : GuildVO
{
    public GuildJoinVO() => status = StatuesCode.IN_A_GUILD;
}
