using System.Globalization;

namespace Game.Home;

/// <summary>How far the player is with the tutorial.</summary>
[StartupModel(16)]
public partial class FTEProxy() : Proxy(NAME)
{
    public const string NAME = "FTEProxy";

    /// <summary>The tutorial runs. Without it the home screen reports its first stage as complete.</summary>
    public static bool enableFTE;

    /// <summary>The player's finished stages below 100, a bit each ...</summary>
    public static int currFteFlag;

    /// <summary>... and those from 100 on, a character each.</summary>
    public static string curFteEx = "";

    /// <summary>The stage that runs; empty for none.</summary>
    public static string curStageID = "";

    /// <summary>The player's clan.</summary>
    public static int factionID = 1;

    public static string playerName = "";

    /// <summary>Takes in what a new player record says.</summary>
    public static void UpdateActive(int flag, string? ex)
    {
        currFteFlag = flag;
        curFteEx = ex ?? "";
    }

    public static bool IsInFTEStage() => curStageID != "";

    public static bool IsStageComplete(int stage)
    {
        if (stage < 100)
            return (currFteFlag & (1 << (stage & 31))) != 0;

        int place = stage - 100;
        return place < curFteEx.Length && curFteEx[place] == '1';
    }

    /// <summary>Tells the server that a stage is complete; the answer brings the player's record.</summary>
    public void SendCompleteStage(string stage) => DServerConnection.instance.Post<FTECompleteVO>(
        ApplicationProxy.GAME_SERVICE_POST ? "api/user/completefte.php" : "gateway.php",
        new Dictionary<string, string?>
        {
            ["action"] = "UserService.completeFTE",
            ["FTEId"] = stage,
            ["ignoreFakeServer"] = "true",
            ["clan"] = factionID.ToString(CultureInfo.InvariantCulture),
        },
        reply => { });
}
