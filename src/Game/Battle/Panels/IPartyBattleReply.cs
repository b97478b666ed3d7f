namespace Game.Battle.Panels;

/// <summary>A reply with a battle of two parties; <see cref="PartyBattleAttribute"/> says how it comes and where it leads.</summary>
public interface IPartyBattleReply
{
    BattleInfoVO? Battle { get; }
}
