namespace Game.Quests;

internal static class QuestGuests
{
    /// <summary>Shows and fills a guest. A reply for one that the view file lacks is an error.</summary>
    public static void Show<TRecord>(ViewObject? place, TRecord record)
    {
        if (place?.Get<IQuestGuest<TRecord>>() is not { } guest)
        {
            Log.Error($"The quests' views have no widget for this {record?.GetType().Name}");
            return;
        }

        place.Active = true;
        guest.SetContent(record);
    }
}
