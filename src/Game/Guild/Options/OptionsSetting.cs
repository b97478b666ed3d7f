namespace Game.Guild.Options;

/// <summary>What the leader saves together. The description has a request of its own.</summary>
public sealed record OptionsSetting(int joinType, string leaderAlias, string officerAlias, string memberAlias)
{
    /// <summary>The key of the text that says what is wrong with the titles; null when nothing is.</summary>
    public string? Fault
    {
        get
        {
            string[] titles = [leaderAlias, officerAlias, memberAlias];
            if (!titles.All(Utils.IsValidGuildTitleName))
                return "guild.options.guildTitleError";
            return titles.Distinct().Count() < titles.Length ? "guild.options.guildTitleDup" : null;
        }
    }
}
