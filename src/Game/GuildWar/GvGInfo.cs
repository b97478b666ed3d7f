namespace Game.GuildWar;

/// <summary>The guild's standing in the league and the current period of the war.</summary>
public sealed partial class GvGInfo
{
    // By league stage, from stone to diamond.
    public static readonly string[] stageNameArr =
    [
        "league.level.text.stone",
        "league.level.text.bronze",
        "league.level.text.silver",
        "league.level.text.gold",
        "league.level.text.diamond",
    ];

    public static readonly string[] stageResArr =
    [
        "Texture/Guild/CrestBg1",
        "Texture/Guild/CrestBg2",
        "Texture/Guild/CrestBg3",
        "Texture/Guild/CrestBg4",
        "Texture/Guild/CrestBg5",
    ];

    /// <summary>League stage, 1 to 5.</summary>
    public int stage;

    /// <summary>One of <see cref="GvGPeriod"/>.</summary>
    public int period;

    /// <summary>Seconds left in the period when the record arrived.</summary>
    public int surpluseTime;

    // Progress towards promotion and demotion. What is needed is 0 where the league has no such way.
    public int currentRise;
    public int fullRise;
    public int currentSink;
    public int fullSink;

    public string? rivalGuild;

    /// <summary>The battle's start in Unix seconds.</summary>
    public int battleTime;

    /// <summary>The battle times that the guild can enrol for.</summary>
    public List<GVGEntryTime>? battleTimeZone;

    /// <summary>The battle time that the guild has chosen.</summary>
    public int timeID;

    /// <summary>When the record arrived.</summary>
    [NotOnWire] public float fixTime = Clock.RealTime;

    public string stageName => GetStageName(stage);

    /// <summary>The crest's background.</summary>
    public string stageRes => stageResArr[StageIndex(stage)];

    /// <summary>Seconds left in the period, or -1 when the server gave a running period no time.</summary>
    public int remainTime
    {
        get
        {
            if (period == GvGPeriod.None || surpluseTime >= 1)
                return Math.Max(0, surpluseTime - (int)(Clock.RealTime - fixTime));

            Log.Error($"[GVG Error] Period:{period}, surpluseTime:{surpluseTime}");
            return -1;
        }
    }

    public static string GetStageName(int stage) => DataStr.getString(stageNameArr[StageIndex(stage)]);

    private static int StageIndex(int stage) => Math.Clamp(stage, 1, stageResArr.Length) - 1;
}
