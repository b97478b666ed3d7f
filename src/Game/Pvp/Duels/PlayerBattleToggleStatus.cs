namespace Game.Pvp.Duels;

/// <summary>The tabs of a page of the duel screen.</summary>
public enum PlayerBattleToggleStatus
{
    One = 0,
    Two = 1,
    Three = 2,
}
