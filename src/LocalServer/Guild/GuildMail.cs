namespace LocalServer.Guild;

/// <summary>Notices about guilds, which only real players read.</summary>
internal static class GuildMail
{
    public static Notice? Notify(Player to, string key, params IEnumerable<object> actors) => to.IsInhabitant ? null : Mail.Notify(to, key, actors);
}
