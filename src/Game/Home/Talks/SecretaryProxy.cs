namespace Game.Home.Talks;

/// <summary>What the secretary on the home screen says: tips at random, or what belongs to the last event of the story.</summary>
[StartupModel(22)]
public sealed class SecretaryProxy() : Proxy(NAME), IBootModel
{
    public const string NAME = "Secretary";
    public const int TYPE_TIPS = 1;
    public const int TYPE_STORY = 2;

    /// <summary>The event of a finished quest area, followed by the area's id.</summary>
    public const string EVENT_QUEST = "quest:";

    private readonly List<SecretarySpeechVO> gds_tips = [];
    private readonly List<SecretarySpeechVO> gds_story = [];
    private Dictionary<string, SecretarySpeechVO>? gds_dict;
    private string storyTipID = "";

    /// <summary>All lines. New ones make the secretary forget the story so far.</summary>
    public Dictionary<string, SecretarySpeechVO>? gds
    {
        get => gds_dict;
        set
        {
            gds_dict = value;
            storyTipID = "";
            Sort(TYPE_TIPS, gds_tips);
            Sort(TYPE_STORY, gds_story);
        }
    }

    void IBootModel.GameDataInstalled(GDSVO data) => gds = data.SecretarySpeech;

    /// <summary>From now on the secretary speaks of this event, if there is a line for it.</summary>
    public void ProcessEvent(string @event)
    {
        if (gds_story.FindLast(line => line.trigger == @event) is { } line)
            storyTipID = Utils.IntToString(line.id);
    }

    /// <summary>The text to show; empty when no tip suits the player's level.</summary>
    public string GetTips()
    {
        if (storyTipID != "")
            return TextOf(storyTipID);

        int level = PlayerInfoProxy.GetPlayerInfo()?.level ?? 0;
        var suitable = gds_tips.FindAll(tip => tip.level <= level);
        int draw = Dice.Shared.Next(Math.Max(suitable.Sum(tip => tip.priority), 1));
        return Pick(suitable, draw) is { } chosen ? TextOf($"{chosen.id}") : "";
    }

    /// <summary>The tip on which a draw from 0 up to the sum of all priorities falls.</summary>
    public static SecretarySpeechVO? Pick(IEnumerable<SecretarySpeechVO> tips, int draw)
    {
        foreach (var tip in tips)
        {
            draw -= tip.priority;
            if (draw < 1)
                return tip;
        }

        return null;
    }

    private static string TextOf(string id) => DataStr.getString("tips." + id);

    private void Sort(int type, List<SecretarySpeechVO> into)
    {
        into.Clear();
        into.AddRange(gds_dict?.Values.Where(line => line.type == type) ?? []);
    }
}
