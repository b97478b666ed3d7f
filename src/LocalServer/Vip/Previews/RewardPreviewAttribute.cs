namespace LocalServer.Vip.Previews;

/// <summary>
/// Makes a public static method <see cref="JsonArray"/>? (<see cref="Request"/> request, int eventId) tell what the events of
/// this type can give, as <see cref="Loot.DescribeTiers"/> does. It returns null for an event without a preview.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class RewardPreviewAttribute(int eventType) : Attribute
{
    public int EventType => eventType;
}
