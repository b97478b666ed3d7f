namespace Game.Upgrades;

// The catalog of all cards and groups of cards, and the rewards for collecting them.
public partial class MergeProxy
{
    private const string NothingToClaim = "error.10872";

    /// <summary>The cards, in the order of the catalog.</summary>
    public static List<DeckItemVO> AllCardsCatalog = [];

    public static int cardGem;
    public static int groupGem;

    public static bool CanGetReward(int baseId) => cards?.Find(card => card.baseId == baseId) is { collect: >= 1, reward: < 1 };

    public static bool CanGetRewardGroup(int groupId) => groups?.Find(group => group.groupId == groupId) is { collect: >= 1, reward: < 1 };

    /// <summary>Asks for the catalog; it opens with the answer.</summary>
    public void GetCatalog() => Ask<GetCatalogVO>("CardService.getCardHandbook", [], CompleteHandlerCatalog);

    public List<DeckItemVO> GetHeroCardsCatalogAll() => [.. AllCardsCatalog];

    public List<CatalogCard>? GetHeroCardsCatalog() => cards;

    public List<CatalogGroup>? GetHeroCardsCatalogGroup() => groups;

    /// <summary>The cards whose reward waits; with a limit that many of them, or none if there are fewer.</summary>
    public int[] GetCatalogRewardId(int limit = 0) =>
        Limit(cards?.Where(card => card is { collect: 1, reward: 0 }).Select(card => card.baseId), limit);

    public int[] GetCatalogGroupRewardId(int limit = 0) =>
        Limit(groups?.Where(group => group is { collect: 1, reward: 0 }).Select(group => group.groupId), limit);

    /// <summary>Claims the rewards for these cards, or all that wait.</summary>
    public void GetCatalogReward(int[] ids) => Claim("cards", ids.Length > 0 ? ids : GetCatalogRewardId(), claimed =>
    {
        foreach (var card in cards ?? [])
            card.reward |= claimed.Contains(card.baseId) ? 1 : 0;
    });

    /// <summary>The same for groups.</summary>
    public void GetCatalogGroupReward(int[] ids) => Claim("groups", ids.Length > 0 ? ids : GetCatalogGroupRewardId(), claimed =>
    {
        foreach (var group in groups ?? [])
            group.reward |= claimed.Contains(group.groupId) ? 1 : 0;
    });

    private static int[] Limit(IEnumerable<int>? ids, int limit)
    {
        int[] found = [.. ids ?? []];
        if (limit < 1)
            return found;
        return found.Length < limit ? [] : found[..limit];
    }

    private void CompleteHandlerCatalog(GetCatalogVO reply)
    {
        AllCardsCatalog = [.. reply.allCardsConfig?.Values ?? Enumerable.Empty<DeckItemVO>()];
        cardGem = reply.cardGem;
        groupGem = reply.groupGem;
        cards = reply.cards;
        groups = reply.groups;
        SendNotification(ApplicationFacade.CATALOG_REPLY, reply);
    }

    /// <param name="mark">Marks what was claimed, once the server has paid for it.</param>
    private void Claim(string kind, int[] ids, Action<int[]> mark)
    {
        if (ids.Length == 0)
        {
            ConfirmationExtension.Tell(NothingToClaim);
            return;
        }

        var request = new Dictionary<string, string?>
        {
            ["rewardType"] = kind,
            ["rewardIds"] = string.Concat(ids.Where(id => id > 0).Select(id => FormattableString.Invariant($"{id},"))),
        };
        Ask<GetCatalogRewardVO>("CardService.getCardHandbookReward", request, reply =>
        {
            mark(ids);
            var gems = new RewardBaseVO(GDS_TYPE.T_PLAYERINFO, PLAYER_SUBTYPE.ST_GEMS, reply.gems);
            new GiftVO([gems]) { OnFinished = ShowClaimed }.Show("gift.catalog");
        });
    }

    /// <summary>The pages of the catalog drop their marks when the player has seen the reward.</summary>
    private void ShowClaimed()
    {
        SendNotification(ApplicationFacade.CATALOG_REWARD_REPLAY);
        SendNotification(ApplicationFacade.CATALOG_GROUP_REWARD_REPLAY);
    }
}
