namespace Game.GuildWar.Battlegrounds;

/// <summary>The reply to an attack on the battleground, on a player or on a building.</summary>
[PartyBattle(ApplicationFacade.GET_GVG_BATTLE_INFO_OK, PVPMode.PVP_GVG, ApplicationFacade.MODULE_GVG_ATTACK_RESULT)]
public sealed class GVGBattleInfoVO : BaseVO, IPartyBattleReply
{
    public GVGAttackResultVO? attackResult;

    /// <summary>This attack has ended the whole battle.</summary>
    public bool finalResult;

    /// <summary>Only after an attack on a player.</summary>
    public BattleInfoVO? battle;

    public string? winner;

    /// <summary>The building that was attacked or fought in, as it is afterwards.</summary>
    public GvGBuildingDetail? buildInfo;

    public int curActionPoint = -1;

    BattleInfoVO? IPartyBattleReply.Battle => battle;
}
