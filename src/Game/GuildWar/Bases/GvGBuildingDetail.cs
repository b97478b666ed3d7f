namespace Game.GuildWar.Bases;

/// <summary>A building with those who are posted in it.</summary>
public sealed class GvGBuildingDetail : GvGBuildingData
{
    // Life points.
    public int lp;
    public int maxLp;

    public List<GvGPlayerInfoVO>? attackSlot;
    public int attackSlotNum;
    public List<GvGPlayerInfoVO>? defendSlot;
    public int defendSlotNum;

    /// <summary>On the battleground: 0 for the player's side.</summary>
    public int status;

    /// <summary>The player's potions, where the building hands them out.</summary>
    public GvGHealthPack? healthPack;

    [NotOnWire] public GvGBuildingDetailState state;

    /// <summary>Marks it as a building of the battleground.</summary>
    public GvGBuildingDetail InCombat()
    {
        state = status == 0 ? GvGBuildingDetailState.CombatFriend : GvGBuildingDetailState.CombatEnemy;
        return this;
    }

    public List<GvGPlayerInfoVO> Crew(bool attackers) => (attackers ? attackSlot : defendSlot) ?? [];
}
