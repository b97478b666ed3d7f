namespace Game.Vip.Summaries;

public static class GachaSummaryExtension
{
    /// <summary>Reveals these cards and leaves them in the summary, whose way home loads the home screen anew.</summary>
    public static void ShowGachaSummary(IEnumerable<int> cardIds)
    {
        var drop = new DropVO { cardList = [.. cardIds.Select(id => GDSProxy.Instance.gds_GetDeckItemVO(id)).OfType<DeckItemVO>()] };
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_GACHA_SUMMARY, new GachaResultVO { drop = drop, loadInfo = true });
    }
}
