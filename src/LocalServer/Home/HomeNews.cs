using LocalServer.Cards;
using LocalServer.Quests;

namespace LocalServer.Home;

/// <summary>What waits for the player at home. The subsystems that have news count them here.</summary>
public sealed class HomeNews
{
    /// <summary>A daily quest's reward can be claimed.</summary>
    public bool HasQuestReward { get; set; }

    public bool HasDuelReport { get; set; }

    /// <summary>Friends who ask for a card prayer.</summary>
    public int Prayers { get; set; }

    /// <summary>Sacrifices that the player has left today.</summary>
    public int Sacrifices { get; set; }

    [StartsWith(StartingState.Rich)]
    public static void Fill(Player player)
    {
        var news = player.Section<HomeNews>();
        (news.HasQuestReward, news.HasDuelReport, news.Prayers, news.Sacrifices) = (true, true, 12, 3);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        var news = player.Section<HomeNews>();
        home["dailyQuestClaim"] = news.HasQuestReward;
        home["duelNew"] = news.HasDuelReport;
        home["prayBeInvited"] = news.Prayers;
        home["sacrificeLeft"] = news.Sacrifices;
        home["QuestModeLockedFlag"] = player.Section<Progress>().Level >= QuestActions.NightmareLevel ? 1 : 0;
        home["cur_region"] = player.Section<Profile>().Realm;
        home["mainMenuBg"] = player.Section<Profile>().Clan == (int)Clan.Demon ? "aniBG_0" : "";
    }
}
