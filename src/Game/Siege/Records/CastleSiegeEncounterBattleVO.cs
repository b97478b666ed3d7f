namespace Game.Siege.Records;

/// <summary>The reply to a battle on the march or at a castle.</summary>
[PartyBattle(
    ApplicationFacade.GET_CASTLE_SIEGE_ENCOUNTER_BATTLE_INFO_OK, PVPMode.PVP_CASTLE_MARCHING_ENCOUNTER,
    ApplicationFacade.CASTLE_SIEGE_ENCOUNTER_BATTLE_RESULT_LOADED)]
[PartyBattle(
    ApplicationFacade.GET_CASTLE_SIEGE_ENCOUNTER_NPC_BATTLE_INFO_OK, PVPMode.PVP_CASTLE_NPC_ENCOUNTER,
    ApplicationFacade.CASTLE_SIEGE_ENCOUNTER_BATTLE_NPC_RESULT_LOADED)]
[PartyBattle(
    ApplicationFacade.GET_CASTLE_SIEGE_ENCOUNTER_GARRISON_BATTLE_INFO_OK, PVPMode.PVP_CASTLE_GARRISON_ENCOUNTER,
    ApplicationFacade.CASTLE_SIEGE_ENCOUNTER_BATTLE_GARRISON_RESULT_LOADED)]
public sealed class CastleSiegeEncounterBattleVO : PVPResultVO, IPartyBattleReply
{
    public BattleInfoVO? battle;
    public UserCastle? userCastle;
    public bool moveSucc;
    public bool combatSucc;

    /// <summary>0 when the battle could be fought.</summary>
    public int baseStatus;

    BattleInfoVO? IPartyBattleReply.Battle => battle;
}
