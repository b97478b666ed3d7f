namespace Game.Quests;

/// <summary>A map's id is its set and its number, "0_3"; a quest's id adds its own number, "0_3_12".</summary>
public static class QuestIds
{
    public static string MapOf(string? questId) => questId?.LastIndexOf('_') is >= 0 and int end ? questId[..end] : "";

    /// <summary>The number at the end, if there is one.</summary>
    public static int? NumberOf(string? id) => Utils.NumberOf(id?[(id.LastIndexOf('_') + 1)..]);

    public static string NameOf(string? id) => DataStr.getString("quest.map.name." + id);
}
