namespace Game.Home.Tutorial;

public sealed class FTEStageVO
{
    /// <summary>The stage's number as text.</summary>
    public string? stageID;

    /// <summary>The server is told when the stage is complete.</summary>
    public bool save;

    /// <summary>The stage that has to be complete before this one begins.</summary>
    public int? afterStage;

    /// <summary>By clan, the files with the answers that stand in for the server's during the stage.</summary>
    public Dictionary<string, List<string>>? serverData;

    public string? gotoModuleWhenFinished;
    public List<FTEStepVO>? steps;

    /// <summary>What those files hold: by clan and action, the text of the answer.</summary>
    [NotOnWire] public Dictionary<string, Dictionary<string, string>> stageServerData = [];
}
