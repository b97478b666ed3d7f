namespace LocalServer.Shop.Subscriptions;

/// <summary>Spares the player a week's adverts.</summary>
public sealed class WeekCard() : DailyCard(days: 7);
