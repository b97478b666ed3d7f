namespace Game.Pvp.Results;

/// <summary>The reply to a battle against a party, be it a player's or the computer's.</summary>
[PartyBattle(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, PVPMode.PVP_ARENA, ApplicationFacade.PVP_BATTLE_RESULT_LOADED)]
[PartyBattle(ApplicationFacade.GET_BATTLE_ROBOT_INFO_OK, PVPMode.PVP_ARENA, ApplicationFacade.PVP_BATTLE_RESULT_LOADED)]
public sealed class PVPInfoVO : PVPResultVO, IPartyBattleReply
{
    public BattleInfoVO? battle;

    /// <summary>A series in which each side brings several parties.</summary>
    public List<BattleInfoVO>? battles;

    public BossTowerMapBattleVO? bossTowerMapInfo;

    BattleInfoVO? IPartyBattleReply.Battle => battle;
}
