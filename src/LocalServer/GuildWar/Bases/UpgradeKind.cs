namespace LocalServer.GuildWar.Bases;

/// <summary>The upgrades of buildings, by their ids in the table.</summary>
public enum UpgradeKind
{
    /// <summary>Per cent more life points for the building.</summary>
    Health = 1,

    /// <summary>Per cent more attack for those posted in it.</summary>
    Attack = 2,

    /// <summary>More posts for defenders.</summary>
    Slots = 3,

    /// <summary>Per cent more attack for the whole guild.</summary>
    Bellows = 4,

    /// <summary>More health potions.</summary>
    Stew = 5,

    /// <summary>Per cent more spoils.</summary>
    Vault = 6,

    /// <summary>More action points.</summary>
    Drums = 7,
}
