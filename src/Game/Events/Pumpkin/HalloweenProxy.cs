namespace Game.Events.Pumpkin;

/// <summary>The pumpkin's offers, of which each tap draws one by its weight.</summary>
[StartupModel(73)]
public sealed class HalloweenProxy() : Proxy(NAME)
{
    public const string NAME = "HalloweenProxy";

    /// <summary>The longest time for which a list is trusted, in seconds.</summary>
    private const int CheckGdsInterval = 1800;

    private HalloweenData.GDS_HalloweenVO? gdsData;
    private int maxRandomRange;
    private bool needCheckTime = true;

    /// <summary>The item that pays for an exchange.</summary>
    public int CostItemId { get; set; }

    public HalloweenModule? View { get; set; }

    private IEnumerable<HalloweenData.HalloweenItemVO> Offers => gdsData?.list?.OfType<HalloweenData.HalloweenItemVO>() ?? [];

    /// <summary>The offer that a draw from 0 to the sum of the weights falls on. A draw for an offer that is gone goes to the first one.</summary>
    public static HalloweenData.HalloweenItemVO? Pick(IEnumerable<HalloweenData.HalloweenItemVO> offers, int lot)
    {
        foreach (var offer in offers)
        {
            lot -= offer.weight;
            if (lot < 1)
                return offer;
        }

        return offers.FirstOrDefault();
    }

    public void GetNextItem()
    {
        if (needCheckTime)
            GetGDS();
        else
            ShowNextItem();
    }

    public void GetNextItemByType(int type) => View.OrNone()?.SetContent(Offers.FirstOrDefault(offer => offer.type == type));

    public void ClaimReward(int id) => Ask<HalloweenData.ClaimSuccessVO>(
        "HalloweenEventService.claim",
        new() { ["pumpkinId"] = Utils.IntToString(id), ["pumpkinVersion"] = Utils.IntToString(gdsData?.version ?? 0) },
        reply =>
        {
            RemoveItem(reply.finished);
            gdsData = reply.syncGDS ?? gdsData;
            new GiftVO { reward = reply.rewards }.Show("gift.pumpkin");
        });

    private void GetGDS() => Ask<HalloweenData.GDS_HalloweenVO>("HalloweenEventService.getAvailable", [], reply =>
    {
        gdsData = reply;
        maxRandomRange = 1 + Offers.Sum(offer => offer.weight);
        needCheckTime = reply.toNextDay <= 0;
        FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(
            DelayEventId.HALLOWEEN_PUMPKIN_GDS_CHECK, Math.Min(reply.toNextDay, CheckGdsInterval), Distrust);

        // A list serves the tap that fetched it, even if it is out of date at once.
        ShowNextItem();
    });

    private void Distrust() => needCheckTime = true;

    private void ShowNextItem() => View.OrNone()?.SetContent(Pick(Offers, Dice.Shared.Next(maxRandomRange)));

    private void RemoveItem(int id)
    {
        if (id != 0 && gdsData?.list is { } list && Array.FindIndex(list, offer => offer?.id == id) is >= 0 and int place)
            list[place] = null;
    }
}
