using LocalServer.Decks;
using LocalServer.Inventory;
using LocalServer.World;

namespace LocalServer.Home;

/// <summary>A stage of the tutorial and what it brings. Stages that aren't in the table bring nothing.</summary>
internal static class TutorialStage
{
    public const int First = 0;

    /// <summary>The player has looked at the equipment.</summary>
    public const int Equipment = 27;

    private const int FirstParty = 10;
    private const int SecondSquad = 11;
    private const int WarDrill = 24;

    /// <summary>From here on stages are kept in a text; those before share the bits of a number.</summary>
    private const int FirstLater = 100;
    private const int Bits = 31;
    private const int Most = 200;

    private static readonly Lazy<ILookup<int, (int Clan, Goods[] Rewards, Goods[] Vault)>> Rewards = new(() =>
        DataRow.Read(DataFiles.PathOf("Home", "tutorial.table"))
            .ToLookup(row => row.Number("stage"), row => (row.Number("clan"), Goods.List(row["rewards"]), Goods.List(row["vault"]))));

    /// <summary>The steward has led the new player all the way to their party.</summary>
    public static bool AreFirstLessonsOver(Player player) => IsFinished(player.Section<Profile>(), FirstParty);

    /// <summary>
    /// Stages that would come too early or tell of what the player has done already, a bit each: players hear that they are over.
    /// </summary>
    public static int HeldBack(Player player)
    {
        int stages = player.HasUnlocked(Feature.Wars) ? 0 : 1 << WarDrill;
        var party = Parties.Current(player);
        for (int squad = 1; squad < Party.Squads; squad++)
        {
            if (party.Squad(squad).Count > 0)
                stages |= 1 << SecondSquad + squad - 1;
        }

        return stages;
    }

    /// <summary>Marks the stage as finished and pays for it, the first time.</summary>
    /// <returns>What the player has got for it.</returns>
    public static Goods[] Finish(Player player, int stage)
    {
        if (!Mark(player.Section<Profile>(), stage))
            return [];
        var profile = player.Section<Profile>();
        var lines = Rewards.Value[stage].Where(r => r.Clan == 0 || r.Clan == profile.Clan).ToArray();
        Goods[] given = [.. lines.SelectMany(line => line.Rewards).Where(goods => !profile.HasBegunBefore || !IsGems(goods))];
        player.Give(given);
        foreach (var line in lines.Where(line => line.Vault.Length > 0))
            player.Section<CardVault>().Store(line.Vault);

        return given;
    }

    [StartsWith(StartingState.Settled, Order = -1)]
    public static void SkipAll(Player player)
    {
        var profile = player.Section<Profile>();
        profile.Tutorial = int.MaxValue;
        profile.LaterTutorial = new string('1', Most - FirstLater);
    }

    public static bool IsFinished(Profile profile, int stage) => stage < FirstLater
        ? (profile.Tutorial & 1 << stage) != 0
        : stage - FirstLater < profile.LaterTutorial.Length && profile.LaterTutorial[stage - FirstLater] == '1';

    private static bool IsGems(Goods goods) => goods is { Type: GoodsType.Value, Id: (int)PlayerValue.Gems };

    private static bool Mark(Profile profile, int stage)
    {
        Refusal.Unless(stage is < Bits or >= FirstLater and < Most, ErrorCode.NotThere);
        if (IsFinished(profile, stage))
            return false;

        if (stage < FirstLater)
        {
            profile.Tutorial |= 1 << stage;
            return true;
        }

        char[] later = profile.LaterTutorial.PadRight(stage - FirstLater + 1, '0').ToCharArray();
        later[stage - FirstLater] = '1';
        profile.LaterTutorial = new string(later);
        return true;
    }
}
