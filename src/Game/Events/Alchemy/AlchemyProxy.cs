namespace Game.Events.Alchemy;

[StartupModel(76)]
public class AlchemyProxy : BaseModuleProxy
{
    private const string Path = "api/magicCabin/magicCabinInfo.php";

    private AlchemyVO.EntranceVO entrance = new();

    /// <summary>The key of each row's recipe.</summary>
    public string[] ConfigIdMapper { get; private set; } = [];

    public void ReqEntranceInfo() => Post<AlchemyVO.EntranceVO>(
        Path, GenericParameter("MagicCabinService.magicCabinInfo"), EntranceInfoHandler, ModuleTransitionView.HideAfterRefusal, ModuleTransitionView.Hide);

    public void ReqComposeItem(int recipeId)
    {
        Dictionary<string, string?> form = GenericParameter("MagicCabinService.magicCabinItem");
        form["magicCabinId"] = Utils.IntToString(recipeId);
        Post<AlchemyVO.AlchemyResultVO>(Path, form, AlchemyHandler);
    }

    public AlchemyVO.FormulaVO FormulaAt(int row) => entrance.config[ConfigIdMapper[row]];

    public int GetPlayerOwnItemCount(BaseItemVO material)
    {
        AlchemyVO.PlayerItemVO? stock = entrance.allMagicCabinIdItemCard;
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
