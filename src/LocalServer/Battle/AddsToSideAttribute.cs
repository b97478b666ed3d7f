namespace LocalServer.Battle;

/// <summary>
/// Makes a public static method (<see cref="Player"/> player, <see cref="Side"/> side) add its subsystem's share to every side
/// that is built for a player. It returns the side with that share: <c>side with { AttackBonus = side.AttackBonus + 5 }</c>.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddsToSideAttribute : Attribute;
