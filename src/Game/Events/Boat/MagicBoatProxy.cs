namespace Game.Events.Boat;

/// <summary>The boat's slots, its clock, and the player's cards as they were when it was loaded.</summary>
[StartupModel(60)]
public sealed class MagicBoatProxy() : Proxy(NAME)
{
    public const string NAME = "MagicBoatProxy";

    private const int LeastCards = 2;

    private MagicBoatVO? magicBoatConfig;
    private long mTimeStamp;

    public static MagicBoatProxy Instance => ProxyManager.GetProxy<MagicBoatProxy>()!;

    public static void TellOutOfTime() => ConfirmationExtension.Tell(LocalizationKey.MAGCIGBOAT_TIMEOUT);

    /// <summary>The seconds until the event ends.</summary>
    public long GetTimeUseTimeStamp() => mTimeStamp + (magicBoatConfig?.times?.countdown ?? 0) - Utils.getUnixTime_UTC_NOW();

    public SingleBoatVO? GetSingleVO(int star) => magicBoatConfig?.star?.FirstOrDefault(slot => slot.star == star);

    public bool CheckCardIsInMerge(int star) => GetSingleVO(star) is { status: SingleBoatVO.STATUES_INMERGE };

    public List<DeckItemVO> GetPreviewCards(int star) =>
        [.. (ConfigOf(star)?.cards ?? []).Select(card => GDSProxy.Instance.gds_GetDeckItemVO(card.id)).OfType<DeckItemVO>()];

    public (int Gold, int Seconds) GetMergePriceAndTime(int star) => ConfigOf(star) is { } config ? (config.gold, config.time) : (0, 0);

    /// <summary>Loads the boat, and then the player's cards.</summary>
    public void GetServerMagicBoatData() => Ask<MagicBoatVO>("CardService.enterFuseCards", [], reply =>
    {
        (magicBoatConfig, mTimeStamp) = (reply, Utils.getUnixTime_UTC_NOW());
        GetServerHeroCardList();
    });

    public void SendServerCardMergeData(IReadOnlyList<int> cardIDs, int star, int needTime)
    {
        if (needTime >= GetTimeUseTimeStamp())
        {
            TellOutOfTime();
            return;
        }

        if (cardIDs.Count < LeastCards)
            return;
        string gids = string.Join(',', cardIDs.Select(Utils.IntToString));
        Ask<GetCardsVO>("CardService.fuseCards", new() { ["star"] = Utils.IntToString(star), ["gids"] = gids }, _ =>
        {
            SoundHelper.PlaySFX(SoundName.BOAT_SAIL);
            SendNotification(ApplicationFacade.MODULE_MAGICBOAT);
        });
    }

    /// <summary>Collects a slot's cards, and shows them once the server has given them.</summary>
    public void GetServerGetFuseCard(int star) => Ask<BaseVO>(
        "CardService.getFuseCard",
        new() { ["star"] = Utils.IntToString(star) },
        _ =>
        {
            if (GetSingleVO(star) is not { cards: { } cards } slot)
                return;
            slot.cards = null;
            GachaSummaryExtension.ShowGachaSummary(cards.SelectMany(card => Enumerable.Repeat(card.id, card.cnt)));
        },
        // The cards may have gone by mail meanwhile.
        refused: _ => GetServerMagicBoatData());

    private void GetServerHeroCardList() => Ask<GetCardsVO>(
        "CardService.getCards", [], reply => SendNotification(ApplicationFacade.MODULE_MAGICBOAT_OK, reply.cards ?? []));

    private MagicBoatConfigVO? ConfigOf(int star) => magicBoatConfig?.conf?.LastOrDefault(config => config.star == star);
}
