namespace LocalServer.Guild.Feed;

/// <summary>What a guild's feed can tell of. The numbers are those of the wire; the first detail is who did it, unless said otherwise.</summary>
public enum FeedEvent
{
    Founded = 1,
    Joined = 2,
    Left = 3,

    /// <summary>Then the member's name.</summary>
    Removed = 4,

    /// <summary>Then the member's name and their new rank.</summary>
    Promoted = 5,
    Demoted = 6,

    /// <summary>Then the new rule.</summary>
    JoinRuleChanged = 7,

    /// <summary>Then the card's id.</summary>
    CardSummoned = 9,
    CardFound = 10,
    Disbanded = 11,
    Undisbanded = 12,

    /// <summary>Then the item's id.</summary>
    ItemFound = 13,

    /// <summary>Then the boss's id and the id of a card to show, or "".</summary>
    BossUnleashed = 14,

    /// <summary>Only the boss's id and a result, whose text is "guild.boss.result_" + it.</summary>
    BossEnded = 15,
    DescriptionEdited = 16,

    /// <summary>Only the old and the new league.</summary>
    LeagueChanged = 18,
}
