namespace Game.GuildWar;

/// <summary>The reply to a battle for a building.</summary>
[PartyBattle(ApplicationFacade.GET_GVG_QUEST_BATTLE_INFO, PVPMode.PVP_GVG_NEW, ApplicationFacade.NOTIFICATION_NEW_GUILD_BATTLE_RESULT_SHOW)]
public sealed class NewGVGBattleInfoVO : BaseVO, IPartyBattleReply
{
    public BattleInfoVO? battle;

    /// <summary>Feats for conquering the building.</summary>
    public int buildingReward;

    /// <summary>Feats for the battle.</summary>
    public int battleReward;

    /// <summary>1 when the walk through the building ends with this result.</summary>
    public int isFinal;

    BattleInfoVO? IPartyBattleReply.Battle => battle;
}
