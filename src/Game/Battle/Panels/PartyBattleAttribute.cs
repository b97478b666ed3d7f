using System.Reflection;

namespace Game.Battle.Panels;

/// <summary>
/// Stands on a reply record with <see cref="IPartyBattleReply"/>. When the record comes with this notification, the panel for two
/// parties plays its battle; when the player leaves, the record is sent on with the result's notification.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class PartyBattleAttribute(string notification, PVPMode mode, string result) : Attribute
{
    /// <summary>The routes of all modes by their notifications.</summary>
    public static IReadOnlyDictionary<string, PartyBattleAttribute> Routes { get; } = typeof(PartyBattleAttribute).Assembly.GetTypes()
        .Where(static type => type.IsAssignableTo(typeof(IPartyBattleReply)))
        .SelectMany(static type => type.GetCustomAttributes<PartyBattleAttribute>(inherit: false))
        .ToDictionary(static route => route.Notification);

    public string Notification => notification;

    public PVPMode Mode => mode;

    public string Result => result;
}
