namespace Game.Guild;

/// <summary>Base of the guild's screens.</summary>
public abstract class GuildModuleMediator(string name, object view) : GameModuleMediator(name, view)
{
    private GuildProxy? _guildProxy;

    public GuildProxy? guildProxy => _guildProxy ??= GuildProxy.Instance;
}
