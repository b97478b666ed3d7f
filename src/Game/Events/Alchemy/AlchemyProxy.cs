namespace Game.Events.Alchemy;

[StartupModel(76)]
public sealed class AlchemyProxy : BaseModuleProxy
{
    private AlchemyVO.EntranceVO entrance = new();

    /// <summary>The key of each row's recipe.</summary>
    public string[] ConfigIdMapper { get; private set; } = [];

    public void ReqEntranceInfo() => Ask<AlchemyVO.EntranceVO>(
        "MagicCabinService.magicCabinInfo", [], EntranceInfoHandler, ModuleTransitionView.Hide);

    public void ReqComposeItem(int recipeId) =>
        Ask<AlchemyVO.AlchemyResultVO>("MagicCabinService.magicCabinItem", new() { ["magicCabinId"] = Utils.IntToString(recipeId) }, AlchemyHandler);

    public AlchemyVO.FormulaVO FormulaAt(int row) => entrance.config[ConfigIdMapper[row]];

    public int GetPlayerOwnItemCount(BaseItemVO material)
    {
        var stock = entrance.allMagicCabinIdItemCard;
        return material.IsCard
            ? stock?.cards?.GetValueOrDefault(FormattableString.Invariant($"{material.subtype}_{Math.Max(1, material.specialType)}")) ?? 0
            : stock?.items?.GetValueOrDefault(Utils.IntToString(material.subtype)) ?? 0;
    }

    private void UpdateEntranceVO(AlchemyVO.EntranceVO record) => (entrance, ConfigIdMapper) = (record, [.. record.config.Keys]);

    private void EntranceInfoHandler(AlchemyVO.EntranceVO reply)
    {
        UpdateEntranceVO(reply);
        SendNotification(ApplicationConstants.MODULE_ALCHEMY_ENTER, reply);
    }

    private void AlchemyHandler(AlchemyVO.AlchemyResultVO reply)
    {
        SoundHelper.PlaySFX(SoundName.HUT_BREW);
        new GiftVO(ItemHelper.ConvertToBaseItemVoArray(reply.reward) ?? []).Show("home.event.4");
        if (reply.ConvertToEntranceVO() is not { } after)
            return;
        UpdateEntranceVO(after);
        SendNotification(ApplicationConstants.MOUDLE_ALCHEMY_COMPOSE, after);
    }
}
