namespace Game.Data;

/// <summary>Words for currencies and kinds of rewards, and the names that go with them.</summary>
public static class StringCommon
{
    public const string GOLD = "gold";
    public const string GEMS = "gems";
    public const string WORLD_GEMS = "world_gems";
    public const string GLOBAL_GEMS = "global_gems";
    public const string TICKET = "ticket";
    public const string FP = "friendpoint";
    public const string FP_2 = "fp";
    public const string FEAT = "feat";

    // How a reward's text begins.
    public const string ITEM_TAG = "item:";
    public const string ITEM_TAG2 = "1_";
    public const string CARD_TAG = "2_";

    public static string GetRarityName(int star) => DataStr.getString($"card.rare.{star}");

    public static string GetFactionNameByID(int factionID) => factionID switch
    {
        ClanType.VALMOOR => DataStr.getString("common.faction1.name"),
        ClanType.ZIDAR => DataStr.getString("common.faction2.name"),
        _ => "",
    };

    /// <summary>The player's own faction.</summary>
    public static string GetFactionName() => GetFactionNameByID(PlayerInfoProxy.GetPlayerInfo()?.clan ?? 0);
}
