namespace Game.Vip.Previews;

/// <summary>Names the event whose rewards are to be shown.</summary>
public sealed record EventBaseVO(int eventType, int eventId);
