namespace Game.GuildWar.Bases;

public enum GvGBuildingDetailState
{
    /// <summary>On the guild's own base.</summary>
    Normal,

    CombatFriend,
    CombatEnemy,
}
