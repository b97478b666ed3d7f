using System.Globalization;

namespace LocalServer.Pvp.Leaderboards;

public static class LeaderboardActions
{
    /// <summary>The guild war asks for the deck ranks by the number of their category.</summary>
    private const int DeckRankCategory = 4;

    private static readonly (LeaderboardAttribute Mark, Func<Turn, Leaderboard> Run)[] Tabs =
        [.. Marked.Methods<LeaderboardAttribute, Func<Turn, Leaderboard>>().OrderBy(tab => tab.Mark.Type)];

    [Action("LeaderboardService.getdefaultleaderboard")]
    public static void GetDefault(Request request, JsonObject reply)
    {
        Describe(request.Player, Tabs[0].Mark.Type, reply);
        reply["TabConfigs"] = Wire.List(Tabs.Select(tab => new JsonObject { ["Type"] = tab.Mark.Type, ["Key"] = $"leader.{tab.Mark.Key}.tab" }));
    }

    [Action("LeaderboardService.getleaderboard")]
    public static void Get(Request request, JsonObject reply)
    {
        int type = request.Int("type");
        Describe(request.Player, type == DeckRankCategory ? Leaderboard.DeckRankType : type, reply);
    }

    /// <summary>The client sends the state that it shows and gets the other one, so a double tap changes it once.</summary>
    [Action("LeaderboardService.setshowmydetails")]
    public static void SetShowMyDetails(Request request, JsonObject reply)
    {
        request.Player.Require(Feature.Leaderboards);
        bool hides = request.Int("canShowNow") != 0;
        request.Player.Section<Profile>().HidesName = hides;
        reply["type"] = request.Int("type");
        reply["canShowNow"] = hides ? 0 : 1;
    }

    private static void Describe(Player player, int type, JsonObject reply)
    {
        player.Require(Feature.Leaderboards);
        var (tab, make) = Array.Find(Tabs, tab => tab.Mark.Type == type);
        Refusal.Unless(tab != null, LeaderboardError.RankingOver);

        var board = make(player.Turn);
        var faces = Faces.All(player.Turn).ToDictionary(face => face.Uid);
        reply["Type"] = type;
        reply["SortNameKey"] = $"leader.{tab.Key}.score";
        reply["SortIconName"] = tab.Icon;
        reply["ShowMyDetails"] = player.Section<Profile>().HidesName ? 0 : 1;
        reply["TopList"] = Wire.List(board.Ranking.Top().Select(Row));
        reply["Myself"] = Row(board.Ranking.PlaceOf(player.Uid) ?? new Place(player.Uid, player.Section<Profile>().Name, Score: 0));

        // The uid of a hidden player would lead to their name.
        JsonObject Row(Place place)
        {
            var face = faces[place.Id];
            bool isHidden = face.HidesName && place.Id != player.Uid;
            return new JsonObject
            {
                ["uid"] = isHidden ? 0 : place.Id,
                ["name"] = isHidden ? "" : place.Name,
                ["rank"] = place.Rank,
                ["score"] = board.ScoreText?.Invoke(face, place.Score) ?? place.Score.ToString(CultureInfo.InvariantCulture),
            };
        }
    }
}
